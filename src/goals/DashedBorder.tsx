import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Line } from "react-native-svg";

interface DashedBorderProps {
  width: number;
  /** Length of a dash and of the gap. */
  dashes: [dash: number, gap: number];
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** A vertical dashed line. React Native can't draw a dashed border on one side only. */
export const DashedBorder = ({ width, dashes, color, style }: DashedBorderProps) => (
  <View style={[{ width }, style]}>
    <Svg width={width} height="100%">
      <Line
        x1={width / 2}
        y1="0"
        x2={width / 2}
        y2="100%"
        stroke={color}
        strokeWidth={width}
        strokeDasharray={dashes}
      />
    </Svg>
  </View>
);
