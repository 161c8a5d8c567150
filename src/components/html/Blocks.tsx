import { ScrollView, StyleSheet, Text, type TextStyle, View } from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { pressed } from "../MarkedText";
import { space } from "../spacing";
import type { HtmlElement, HtmlNode } from "./document";
import { columnsOf, divide, elementStyles, isBlock, ownStyle } from "./elements";
import { HtmlPicture } from "./HtmlPicture";

export interface Look {
  tagsStyles: Record<string, TextStyle>;
  ignoredStyles: readonly string[];
  imagesInitialDimensions?: { width: number; height: number };
  openLink: (address: string) => void;
}

interface Drawing {
  nodes: HtmlNode[];
  /** Inherited text style. React Native views don't pass it on to nested texts. */
  letters: TextStyle;
  look: Look;
}

const styleOf = (element: HtmlElement, look: Look): TextStyle => ({
  ...elementStyles[element.tag],
  ...look.tagsStyles[element.tag],
  ...ownStyle(element, look.ignoredStyles),
});

const linkOf = ({ tag, attributes: { href } }: HtmlElement, look: Look) =>
  tag === "a" && href ? pressed(() => look.openLink(href)) : undefined;

/** Block elements below each other. Inline content between them forms paragraphs. */
export function Blocks({ nodes, letters, look }: Drawing) {
  return groups(nodes).map((group, place) => {
    const key = `${place}`;
    return Array.isArray(group) ? (
      <Text key={key} style={letters}>
        <Runs nodes={group} letters={letters} look={look} />
      </Text>
    ) : (
      <Block key={key} element={group} letters={letters} look={look} />
    );
  });
}

function groups(nodes: HtmlNode[]): (HtmlNode[] | HtmlElement)[] {
  const found: (HtmlNode[] | HtmlElement)[] = [];
  for (const node of nodes) {
    const last = found.at(-1);
    if (isBlock(node)) found.push(node);
    else if (Array.isArray(last)) last.push(node);
    else if (node !== " ") found.push([node]);
  }
  return found;
}

function Block({ element, letters, look }: { element: HtmlElement; letters: TextStyle; look: Look }) {
  const { tag, children, attributes } = element;
  const { text, box } = divide(styleOf(element, look));
  if (tag === "img")
    return (
      <HtmlPicture
        key={attributes.src}
        attributes={attributes}
        room={look.imagesInitialDimensions}
        style={box}
      />
    );
  const inner = { ...letters, ...text };
  if (tag === "ul" || tag === "ol") {
    return (
      <View role="list" style={box}>
        {children.filter(isBlock).map((item, place) => {
          const key = `${place}`;
          return (
            <View key={key} role="listitem" style={styles.item}>
              <Text style={inner}>{tag === "ol" ? `${place + 1}.` : "•"}</Text>
              <View style={styles.rest}>
                <Blocks nodes={[item]} letters={inner} look={look} />
              </View>
            </View>
          );
        })}
      </View>
    );
  }
  const content = <Blocks nodes={children} letters={inner} look={look} />;
  const link = linkOf(element, look);
  if (link) {
    return (
      <Touchable {...link} style={box}>
        {content}
      </Touchable>
    );
  }
  if (tag === "table") {
    return (
      // Wide tables scroll horizontally without moving the page.
      <ScrollView horizontal tabIndex={0} style={box} contentContainerStyle={styles.table}>
        <View style={[styles.table, { width: columnsOf(element) * narrowestColumn }]}>{content}</View>
      </ScrollView>
    );
  }
  const place =
    tag === "tr" ? styles.row : /^t[dh]$/.test(tag) ? cellOf(Number(attributes.colspan) || 1) : undefined;
  return (
    <View role={/^h[1-6]$/.test(tag) ? "heading" : undefined} style={[place, box]}>
      {content}
    </View>
  );
}

const narrowestColumn = 104;
const cellOf = (columns: number) => ({
  flex: columns,
  paddingVertical: space.xs,
  // Spans as much padding as the columns it covers, to stay aligned with the rows above.
  paddingRight: columns * space.s,
});

const styles = StyleSheet.create({
  table: { minWidth: "100%" },
  item: { flexDirection: "row", gap: space.s },
  row: {
    flexDirection: "row",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  rest: { flex: 1 },
});

/** Inline content as nested texts. */
function Runs({ nodes, letters, look }: Drawing) {
  return nodes.map((node, place) => {
    if (typeof node === "string") return node;
    if (node.tag === "br") return "\n";
    const key = `${place}`;
    return (
      <Text key={key} {...linkOf(node, look)} style={styleOf(node, look)}>
        <Runs nodes={node.children} letters={letters} look={look} />
      </Text>
    );
  });
}
