import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Container, WebPage } from "../../components";
import { AlertDialog } from "../../components/dialogs/AlertDialog";
import { useParams } from "../../core/navigation";
import { updateState } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { pageAddress } from "./addresses";

/** A web page inside the app. Hosted forms close the screen once they are submitted. */
export function PolicyScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useParams<"PolicyScreen">();
  const isForm = params.screenKey === "survey";
  const address = pageAddress(params);

  const [isSent, setSent] = useState(false);
  const finish = () => {
    dispatch(updateState());
    setSent(true);
  };
  return (
    <Container>
      <WebPage
        address={address}
        label={params.title ?? address}
        isFinished={({ url }) => url.includes("survey-thanks")}
        onFinished={finish}
      />
      <AlertDialog
        content={Strings.SURVEY_SUCCESS}
        isVisible={isSent}
        showAlertSuccessTitle={isForm}
        handleSubmit={() => setSent(false)}
        goBack={isForm}
        goBackAction={navigation.goBack}
      />
    </Container>
  );
}
