import { StyleSheet, Text } from "react-native";
import { fontSize, HtmlRenderer, typography } from "../../components";
import Colors from "../../components/Colors";
import { useColumnWidth } from "../../components/columnWidth";
import { pressed } from "../../components/MarkedText";
import { navigationRef } from "../../core/navigation";
import { openLink } from "../../core/openLink";
import { isShowable, parseAddress } from "../../core/showable";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { policyPage } from "../policies/addresses";
import type { Admission } from "../records";

const open = (url: string) => navigationRef.navigate("PolicyScreen", { url });

/** Adapts partners' texts to the form: "profile" in place of "account", and a single paragraph. */
const partnersWords = (html: string) =>
  html
    .replace("Create account", "Create profile")
    .replace(/<\/p>/gi, "</div>")
    .replace(/<p(?=[\s>])/gi, "<div");

/** The partner's own consent text, or the default one. */
export function Consent({ admission }: { admission: Partial<Admission> | undefined }) {
  const dispatch = useAppDispatch();
  const width = useColumnWidth(0.8);
  const { privacy_check, privacy_text } = admission?.partner_privacy ?? {};
  if (privacy_check && privacy_text) {
    return (
      <HtmlRenderer
        html={partnersWords(privacy_text)}
        // Partners' texts may also contain links to e-mail addresses and phone numbers.
        onLinkPress={(address) => {
          if (parseAddress(address) && !isShowable(address)) dispatch(openLink(address));
          else open(address);
        }}
        baseFontStyle={styles.words}
        tagsStyles={{ a: styles.link }}
        containerStyle={{ width }}
      />
    );
  }
  const bilingual = admission?.multilingual_enabled === true;
  const words = Strings.SIGN_UP_SCREEN;
  return (
    <Text style={[typography.body, styles.words, { width }]}>
      {`${words.BY_CLICKING} "${words.CREATE_PROFILE1}” ${words.YOU_ACCEPT}`}
      <Text {...pressed(() => open(policyPage("terms", { bilingual })))} style={styles.link}>
        {words.TERMS_AND_CONDITIONS}
      </Text>
      {` ${words.TEXT_LINE}`}
      <Text {...pressed(() => open(policyPage("privacy", { bilingual })))} style={styles.link}>
        {words.PRIVACY_NOTICE}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  words: { color: "#666", fontSize: fontSize.m, textAlign: "center" },
  link: { color: Colors.LINK, textDecorationLine: "underline" },
});
