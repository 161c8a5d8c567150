import { StyleSheet, View } from "react-native";
import { Strings } from "../../core/texts";
import { HtmlRenderer } from "../html/HtmlRenderer";
import { space } from "../spacing";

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
  <script>alert("no")</script><img src="javascript:alert(1)">`;

export const HtmlSection = () => (
  <View style={styles.column}>
    <HtmlRenderer html={page()} />
    <HtmlRenderer
      html={page()}
      numberOfWords={60}
      baseFontStyle={{ fontSize: 13 }}
      tagsStyles={{ h2: { color: "#08797F" } }}
    />
  </View>
);

const styles = StyleSheet.create({ column: { alignSelf: "stretch", gap: space.l, padding: space.m } });
