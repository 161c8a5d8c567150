import { StyleSheet, Text } from "react-native";
import { MaybeHtml, PagePicture, ScrollPage, space, typography } from "../../components";
import { pictureAddress } from "../../core/device";
import type { ExpertSettings } from "../records";

/** The project's own page for when no expert is available. */
export const HoldingPage = ({ holding_title, holding_text, holding_image_id }: Partial<ExpertSettings>) => (
  <ScrollPage contentContainerStyle={styles.page}>
    <Text role="heading" style={[typography.title, typography.centred]}>
      {holding_title}
    </Text>
    {holding_image_id && <PagePicture of={pictureAddress(holding_image_id, 2000)} label="Holding" />}
    {holding_text && <MaybeHtml text={holding_text} />}
  </ScrollPage>
);

const styles = StyleSheet.create({
  page: { gap: space.m, paddingTop: space.l },
});
