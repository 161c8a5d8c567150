import { useCallback, useRef, useState } from "react";
import { FlatList, Text, useWindowDimensions, View } from "react-native";
import { useReducedMotion } from "../../platform/views/Moving";
import { Touchable } from "../buttons/Touchable";
import CommonStyles from "../CommonStyles";
import { space } from "../spacing";
import { PageDots } from "./PageDots";
import { Slide, type SlideRecord } from "./Slide";

interface OnboardingScreenProps {
  onboardingData: SlideRecord[];
  /** Text of the last slide's button. */
  endSlideTitle: string;
  /** Called after the last slide or when the user skips. */
  handleEndPress: () => void;
}

/** Slides with dots, a skip button, and a final button. */
export function OnboardingScreen({ onboardingData, endSlideTitle, handleEndPress }: OnboardingScreenProps) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<SlideRecord>>(null);
  const [current, setCurrent] = useState(0);
  // Horizontal lists don't limit the height of their items: without it, long slides would overflow.
  const [height, setHeight] = useState<number>();

  const follow = useCallback(({ viewableItems: [first] }: { viewableItems: { index?: number | null }[] }) => {
    if (first) setCurrent(first.index ?? 0);
  }, []);
  const still = useReducedMotion();
  const goTo = (index: number) => list.current?.scrollToIndex({ index, animated: !still });
  const last = onboardingData.length - 1;

  return (
    <View style={CommonStyles.container}>
      <FlatList
        ref={list}
        style={{ width }}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        extraData={height}
        data={onboardingData}
        keyExtractor={(_, index) => `${index}`}
        renderItem={({ item, index }) => (
          <Slide
            slide={item}
            size={{ width, height }}
            endButton={index === last ? endSlideTitle : undefined}
            onEndPress={() => (current < last ? goTo(current + 1) : handleEndPress())}
          />
        )}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
        viewabilityConfig={halfInView}
        onViewableItemsChanged={follow}
      />
      <PageDots count={onboardingData.length} current={current} onPress={goTo} />
      {/* Keeps its space on the last slide, to avoid a layout shift. */}
      <View style={[CommonStyles.skipButtonWrapper, { marginBottom: space.s }]}>
        {current < last && (
          <Touchable onPress={handleEndPress}>
            <Text style={CommonStyles.skipButton}>{"skip"}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const halfInView = { itemVisiblePercentThreshold: 50 };
