/*
 * Embeds two web pages: a survey that counts how often it reports being finished, and a plain http
 * address labelled as refused.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Config } from "../../core/Config";
import Colors from "../Colors";
import { WebPage } from "../media/WebPage";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * The leading slash replaces the whole path of POLICY_URL: a base path of /a/b still gives
 * /forms/survey on the same host. This runs on import, so a base that isn't an absolute URL throws
 * there.
 */
const survey = new URL("/forms/survey", Config.POLICY_URL).href;

export function PageSection() {
  // The survey counts as finished once there is a page to go back to. The updater form of setEnds
  // counts correctly even if several calls come before the next render.
  const [ends, setEnds] = useState(0);
  return (
    <>
      <View style={styles.page}>
        <WebPage
          address={survey}
          label="A survey"
          isFinished={({ canGoBack }) => canGoBack}
          onFinished={() => setEnds((count) => count + 1)}
        />
      </View>
      <Text style={typography.small}>{`Finished ${ends} times`}</Text>
      <View style={styles.page}>
        <WebPage address="http://example.org/" label="Refused" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    alignSelf: "stretch",
    height: 360,
    marginHorizontal: space.m,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
