import { useNavigation } from "@react-navigation/native";
import { Container, WebPage } from "../../components";
import { errorHandler } from "../../core/messages";
import { useParams } from "../../core/navigation";
import { updateState } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { pageAddress } from "./addresses";

/** One web page inside the app. A hosted form leaves it once the user has finished. */
export function PolicyScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useParams<"PolicyScreen">();
  const isForm = params.screenKey === "survey";
  const address = pageAddress(params);

  const finish = () => {
    dispatch(updateState());
    dispatch(errorHandler(Strings.SURVEY_SUCCESS));
  };
  return (
    <Container showAlertSuccessTitle={isForm} goBack={isForm} goBackAction={navigation.goBack}>
      <WebPage
        address={address}
        label={params.title ?? address}
        isFinished={({ url }) => url.includes("survey-thanks")}
        onFinished={finish}
      />
    </Container>
  );
}
