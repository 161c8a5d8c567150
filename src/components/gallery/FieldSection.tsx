import { useState } from "react";
import { Strings } from "../../core/texts";
import { AuthTextInput } from "../controls/AuthTextInput";
import { Input } from "../controls/Input";
import { PasswordInput } from "../controls/PasswordInput";
import { TextArea } from "../controls/TextArea";

export function FieldSection() {
  const [password, setPassword] = useState("");
  const { USERNAME, PASSWORD, SEARCH, REPORT_MESSAGE_SCREEN_PLACEHOLDER } = Strings.PLACEHOLDERS;
  return (
    <>
      <AuthTextInput placeholder={USERNAME} />
      <PasswordInput placeholder={PASSWORD} value={password} onChangeText={setPassword} />
      <Input placeholder={SEARCH} />
      <TextArea placeholder={REPORT_MESSAGE_SCREEN_PLACEHOLDER} />
    </>
  );
}
