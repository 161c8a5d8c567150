import { StyleSheet, Text } from "react-native";
import { LockedModal, OutlinedButton, space, typography } from "../components";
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

/** Congratulates a mentee on the whole programme, and offers the certificate. */
export function MissionAccomplishedScreen({ visibleModal, closePopUp }: MissionAccomplishedProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name) ?? "";
  const projectName = useAppSelector((state) => setSideMenuItems(state)?.projectName) ?? "";
  const words = Strings.MESSAGE_SCREEN;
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
      <Picture of={Images.CONGRATS} label={words.MISSION_ACCOMPLISHED} style={styles.picture} />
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
  picture: { width: 150, height: 150 },
  button: { marginTop: space.s },
});
