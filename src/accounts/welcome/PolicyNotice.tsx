import { StyleSheet, Text } from "react-native";
import { typography } from "../../components";
import { useColumnWidth } from "../../components/columnWidth";
import { pressed } from "../../components/MarkedText";
import { openLink } from "../../core/openLink";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { policyPage } from "../policies/addresses";

/** Links to the terms and the privacy policy, which users accept by continuing. */
export function PolicyNotice() {
  const dispatch = useAppDispatch();
  const width = useColumnWidth(0.9);
  const open = (page: "terms" | "privacy") => () =>
    dispatch(openLink(policyPage(page, { bilingual: Strings.getLanguage() !== "en" })));
  const { BY_CONTINUING, YOU_ACCEPT, PRIVACY_NOTICE, TERMS_AND_CONDITIONS } = Strings.SIGN_UP_SCREEN;
  return (
    <Text style={[typography.small, styles.notice, { width }]}>
      {`${BY_CONTINUING} ${YOU_ACCEPT}`}
      <Text {...pressed(open("privacy"))} style={styles.link}>
        {PRIVACY_NOTICE}
      </Text>
      {" and "}
      <Text {...pressed(open("terms"))} style={styles.link}>
        {TERMS_AND_CONDITIONS}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  notice: { lineHeight: 24, textAlign: "center" },
  link: { textDecorationLine: "underline" },
});
