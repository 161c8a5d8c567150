import { StyleSheet, Text } from "react-native";
import { MaybeHtml, ScrollPage, space, typography } from "../../components";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import type { ExpertSettings } from "../records";

/** What the project says while no expert can be asked. */
export const HoldingPage = ({ holding_title, holding_text, holding_image_id }: Partial<ExpertSettings>) => (
  <ScrollPage contentContainerStyle={styles.page}>
    <Text role="heading" style={[typography.title, typography.centred]}>
      {holding_title}
    </Text>
    {holding_image_id && (
      <Picture of={pictureAddress(holding_image_id, 2000)} label="Holding" style={styles.picture} />
    )}
    {holding_text && <MaybeHtml text={holding_text} />}
  </ScrollPage>
);

const styles = StyleSheet.create({
  page: { gap: space.m, paddingTop: space.l },
  picture: { width: "100%", height: 250 },
});
