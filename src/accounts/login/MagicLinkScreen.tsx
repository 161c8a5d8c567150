import { useState } from "react";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { identifierField, identifierProblem } from "../form/identifier";
import { OneFieldForm } from "../form/OneFieldForm";
import { getMagicLink } from "./signInLink";

/** Requests an e-mail with a link that signs in without a password. */
export function MagicLinkScreen() {
  const dispatch = useAppDispatch();
  const fetching = useAppSelector((state) => state.magicLinkReducer.fetching);
  const [username, setUsername] = useState("");

  return (
    <OneFieldForm
      {...identifierField}
      busy={fetching}
      explanation={Strings.MAGIC_LINK_SCREEN.MAGIC_LINK_LINE}
      placeholder={Strings.PLACEHOLDERS.USERNAME}
      value={username}
      onChangeText={setUsername}
      sendLabel={Strings.MAGIC_LINK_SCREEN.SEND}
      check={identifierProblem}
      onSend={() => dispatch(getMagicLink(username))}
    />
  );
}
