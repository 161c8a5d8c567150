/*
 * Renders one sample page three ways: in full, as plain text, and shortened with changed styles.
 * All three start from the same HTML, so differences between them come from the renderer and its
 * options. The page mixes ordinary markup with wide tables, pictures and content that an HTML
 * renderer has to handle specially.
 */
import { StyleSheet, Text, View } from "react-native";
import { pictureAddress } from "../../core/device";
import { Strings } from "../../core/texts";
import { HtmlRenderer } from "../html/HtmlRenderer";
import { plainText } from "../html/plainText";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * Built on each call, so the texts and picture addresses are read at render time. In the second
 * table the header has five cells, and the row below matches it with two single cells plus one
 * spanning three: 1 + 1 + 3 = 5. The closing script and javascript: picture are there to exercise
 * elements that aren't normal page content.
 */
const page = () => `
  <h2>${Strings.GROUP_CHANNEL_TITLE}</h2>
  <p>${Strings.OPEN_SURVEY_INCOMPLETE}, <b>bold</b>, <i>italic</i>, <u>underlined</u> and
  <a href="https://example.org/a">a link</a>.</p>
  <a href="https://example.org/b"><p>A whole paragraph as a link</p></a>
  <ul><li>${Strings.GROUP_CHANNEL_MESSAGE}</li><li>Second <strong>point</strong></li></ul>
  <ol><li>One</li><li>Two</li></ol>
  <blockquote>${Strings.NETWORK_ERROR}</blockquote>
  <p style="text-align: center; color: #5B3FA8">${Strings.RETRY}</p>
  <table><tr><th>A</th><th>B</th></tr><tr><td>1</td><td>2</td></tr></table>
  <table><tr><th>Week</th><th>Monday</th><th>Tuesday</th><th>Wednesday</th><th>Thursday</th></tr>
  <tr><td>1</td><td>Meet your mentor</td><td colspan="3">Think about what you would like to do</td></tr></table>
  <img alt="A hill" src="${pictureAddress("tavora-assets/upload/picture-hill.png")}">
  <img alt="A small face" width="48" height="48" src="${pictureAddress("tavora-assets/upload/portrait-mia.png")}">
  <script>alert("no")</script><img src="javascript:alert(1)">`;

/**
 * The last copy overrides the base font size and the h2 colour, to show that both can be set from
 * outside.
 */
export const HtmlSection = () => (
  <View style={styles.column}>
    <HtmlRenderer html={page()} />
    <Text style={typography.small}>{plainText(page(), 100)}</Text>
    <HtmlRenderer
      html={page()}
      numberOfWords={60}
      baseFontStyle={{ fontSize: 13 }}
      tagsStyles={{ h2: { color: "#08797F" } }}
    />
  </View>
);

const styles = StyleSheet.create({ column: { alignSelf: "stretch", gap: space.l, padding: space.m } });
