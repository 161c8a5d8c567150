/*
 * Draws a row of dots from two numbers and keeps no state: a press only reports its page through
 * `onPress`, and the highlight moves once the parent passes a new `current`.
 */
import { View } from "react-native";
import { Touchable } from "../buttons/Touchable";
import CommonStyles from "../CommonStyles";

interface PageDotsProps {
  count: number;
  /**
   * Zero-based: with a `count` of 3 the last dot is 2, and a value of 3 would leave no dot active.
   */
  current: number;
  onPress: (page: number) => void;
}

/** One dot per page. Pressing a dot opens its page. */
export const PageDots = ({ count, current, onPress }: PageDotsProps) => (
  <View style={CommonStyles.sliderPaginationContainer}>
    {Array.from({ length: count }, (_, page) => {
      const active = page === current;
      const key = `${page}`;
      return (
        <Touchable
          key={key}
          aria-label={active ? "carousel indicator active" : "carousel indicator"}
          onPress={() => onPress(page)}
          style={{ alignItems: "center" }}
        >
          <View
            style={[
              CommonStyles.sliderDot,
              active ? CommonStyles.sliderActiveDot : CommonStyles.sliderInactiveDot,
            ]}
          />
        </Touchable>
      );
    })}
  </View>
);
