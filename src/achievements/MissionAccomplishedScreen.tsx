import { StyleSheet, Text, View } from "react-native";
import { LockedModal, OutlinedButton, space, typography, useColumnWidth } from "../components";
import Images from "../components/Images";
import Picture from "../components/Picture";
import { person, setSideMenuItems } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { downloadCertificate } from "./certificate";

interface MissionAccomplishedProps {
  visibleModal: boolean;
  closePopUp: () => void;
}

/** Congratulates a mentee on completing the programme, and offers the certificate. */
export function MissionAccomplishedScreen({ visibleModal, closePopUp }: MissionAccomplishedProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name) ?? "";
  const projectName = useAppSelector((state) => setSideMenuItems(state)?.projectName) ?? "";
  const words = Strings.MESSAGE_SCREEN;
  const size = useColumnWidth(0.34);
  function download() {
    dispatch(downloadCertificate());
    closePopUp();
  }
  return (
    <LockedModal
      visible={visibleModal}
      label={words.MISSION_ACCOMPLISHED}
      onClose={closePopUp}
      style={styles.content}
    >
      <Text role="heading" style={[typography.title, typography.centred]}>
        {words.MISSION_ACCOMPLISHED}
      </Text>
      <View style={styles.party}>
        <Picture of={Images.RIBBION} fit="cover" position="top" style={StyleSheet.absoluteFill} />
        <Picture
          of={Images.CONGRATS}
          label={words.MISSION_ACCOMPLISHED}
          style={{ width: size, height: size }}
        />
      </View>
      <Text style={[typography.strong, typography.centred]}>
        {`${words.CONGRATS} ${firstName}! ${words.YOU_HAVE_COMPLETED} ${words.PROGRAMME} ${projectName}`}
      </Text>
      <Text style={[typography.body, typography.centred]}>{words.CERTIFICATE_TEXT}</Text>
      <OutlinedButton onPress={download} style={styles.button}>
        {words.DOWNLOAD_CERTIFICATE.trim()}
      </OutlinedButton>
    </LockedModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: space.s },
  party: { alignSelf: "stretch", alignItems: "center" },
  button: { marginTop: space.s },
});
