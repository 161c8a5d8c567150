import { Text, View } from "react-native";
import { Strings } from "../../core/texts";
import { typography } from "../typography";
import { WrittenText } from "../WrittenText";

const faces = ["title", "heading", "strong", "body", "small"] as const;

const written = "*Bold*, _italic_ and *_both_*: https://example.org/a_b";

export const TextSection = () => (
  <View style={{ alignSelf: "stretch", paddingHorizontal: 24 }}>
    {faces.map((face) => (
      <Text key={face} style={typography[face]}>
        {Strings.START_MENTORING_JOURNEY_TITLE}
      </Text>
    ))}
    <Text>
      <WrittenText>{written}</WrittenText>
    </Text>
  </View>
);
