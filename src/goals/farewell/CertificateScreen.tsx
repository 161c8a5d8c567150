import { StyleSheet, Text, View } from "react-native";
import {
  Accent,
  BottomAction,
  Button,
  Container,
  flowing,
  MomentPage,
  RetryLine,
  Spinner,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import { handleDownload } from "../../core/device";
import { resetStackAndNavigate } from "../../core/navigation";
import { greetingName } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useCertificate } from "../useCertificate";
import { keepFarewellPlace } from "./farewellPlace";

/** Last page of a mentee's programme, with the certificate. */
export function CertificateScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const name = useAppSelector(greetingName);
  const { image, isLoading, retry } = useCertificate(true);
  // Before home opens, which leads back to an unfinished farewell.
  const endFarewell = () => dispatch(keepFarewellPlace());
  const toDashboard = async () => {
    await endFarewell();
    resetStackAndNavigate("DrawerNavigator");
  };
  const { GOODBYE, THANKS_FOR_PARTICIPATION, HOPE_YOUVE_ENJOYED_THE_EXPERIENCE, DOWNLOAD_CERTIFICATE } =
    Strings.RECAP_SCREEN;
  return (
    <Container>
      <MomentPage
        title={Strings.formatString(GOODBYE, { name: <Accent>{name}</Accent> })}
        lead={[
          <Text key="thanks" style={typography.heading}>
            {THANKS_FOR_PARTICIPATION}
          </Text>,
          <Text key="hope" style={typography.heading}>
            {flowing(HOPE_YOUVE_ENJOYED_THE_EXPERIENCE)}
          </Text>,
        ]}
        foot={
          <BottomAction onPress={image ? () => handleDownload(image, endFarewell) : toDashboard}>
            {image ? DOWNLOAD_CERTIFICATE : Strings.FAREWELL.TO_DASHBOARD}
          </BottomAction>
        }
      >
        <View style={styles.frame}>
          {image ? (
            <Picture of={`data:image/png;base64,${image}`} label="Certificate" style={styles.whole} />
          ) : isLoading ? (
            <Spinner animating />
          ) : (
            <RetryLine text={Strings.FAREWELL.NO_CERTIFICATE} onPress={retry} inset />
          )}
        </View>
        {image && <Button onPress={toDashboard}>{Strings.FAREWELL.TO_DASHBOARD}</Button>}
      </MomentPage>
    </Container>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: "stretch",
    aspectRatio: 16 / 11.4,
    justifyContent: "center",
    borderWidth: 2,
    borderColor: Colors.BLACK,
  },
  whole: StyleSheet.absoluteFill,
});
