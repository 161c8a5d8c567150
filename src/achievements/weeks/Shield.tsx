import { StyleSheet, Text, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import Colors from "../../components/Colors";
import { fontMaker } from "../../core/formatting";

interface ShieldProps {
  week: number;
  /** Maximum size; shrinks if there is less space. */
  size: number;
  color: string;
  /** Colour of the number. */
  ink?: string;
}

export const Shield = ({ week, size, color, ink = Colors.WHITE }: ShieldProps) => (
  <View style={[styles.shield, { maxWidth: size, maxHeight: size }]}>
    <Svg width="100%" height="100%" viewBox="0 0 144 169">
      <Path fill={color} d={outline} />
    </Svg>
    <View style={styles.place}>
      <Text allowFontScaling={false} style={[styles.number, { fontSize: size * 0.34, color: ink }]}>
        {week}
      </Text>
    </View>
  </View>
);

const outline =
  "M72 1 Q104 3 132 9 Q142 11 142 20 V62 C142 112 112 146 78 166 Q72 170 66 166 C32 146 2 112 2 62 V20 Q2 11 12 9 Q40 3 72 1 Z";

const styles = StyleSheet.create({
  shield: { width: "100%", aspectRatio: 1 },
  place: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", paddingBottom: "8%" },
  number: { ...fontMaker("bold") },
});
