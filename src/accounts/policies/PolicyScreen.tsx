import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { Container, FailedView } from "../../components";
import { isShowable } from "../../components/media/addresses";
import { errorHandler } from "../../core/messages";
import { useParams } from "../../core/navigation";
import { updateState } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { WebView } from "../../platform/WebView";
import { type PolicyParams, pageAddress } from "./pageAddress";

/** One web page inside the app. A hosted form leaves it once the user has finished. */
export function PolicyScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useParams<PolicyParams>();
  const isForm = params.screenKey === "survey";
  const address = pageAddress(params);

  const follow = ({ url }: { url: string }) => {
    if (!url.includes("survey-thanks")) return;
    dispatch(updateState());
    dispatch(errorHandler(Strings.SURVEY_SUCCESS));
  };

  return (
    <Container showAlertSuccessTitle={isForm} goBack={isForm} goBackAction={navigation.goBack}>
      {isShowable(address) ? (
        <WebView
          source={{ uri: address }}
          aria-label={params.title ?? address}
          style={styles.page}
          onNavigationStateChange={follow}
          // Nothing of an earlier visitor's cookies, and none of other sites.
          incognito
          thirdPartyCookiesEnabled={false}
          javaScriptEnabled
          allowsInlineMediaPlayback
          bounces={false}
          renderError={() => <FailedView text={Strings.NETWORK_ERROR} />}
        />
      ) : (
        <FailedView text={Strings.APP_NOTICES.PAGE_NOT_SHOWN} />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
