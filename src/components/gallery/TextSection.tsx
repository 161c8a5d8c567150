import { Text, View } from "react-native";
import { Strings } from "../../core/texts";
import { typography } from "../typography";

const faces = ["title", "heading", "strong", "body", "small"] as const;

export const TextSection = () => (
  <View style={{ alignSelf: "stretch", paddingHorizontal: 24 }}>
    {faces.map((face) => (
      <Text key={face} style={typography[face]}>
        {Strings.START_MENTORING_JOURNEY_TITLE}
      </Text>
    ))}
  </View>
);
