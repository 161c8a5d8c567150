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
  /** What the button on the last slide says. */
  endSlideTitle: string;
  /** Runs at the end, and at once for those who skip. */
  handleEndPress: () => void;
}

/** Slides that are paged through, with dots, a way to skip them and a button at the end. */
export function OnboardingScreen({ onboardingData, endSlideTitle, handleEndPress }: OnboardingScreenProps) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<SlideRecord>>(null);
  const [current, setCurrent] = useState(0);
  // A list does not hand its height down: without it, long slides would run out of the screen.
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
      {/* The place stays on the last slide, so that nothing jumps. */}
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
