/*
 * Lays out one page of a slider. Title, quote, picture and paragraphs scroll together, while the
 * final button sits below them, outside the scroll area. Missing or empty titles, quotes and
 * button texts leave no element behind. The component keeps no state: content, size and press
 * handler all come from the parent.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import CommonStyles from "../CommonStyles";
import type { AnyPicture } from "../Images";
import { Icon } from "../icons/Icon";
import Picture from "../Picture";

export interface SlideRecord {
  title?: string;
  welcomeQuote?: string;
  bannerImage: AnyPicture;
  /** One entry per paragraph. May contain formatted text. */
  description?: ReactNode[];
}

interface SlideProps {
  slide: SlideRecord;
  /**
   * Applied after `slideWrapper`, so this width replaces the window width measured at start.
   */
  size: { width: number; height?: number };
  /** Text of the final button. Only for the last slide. */
  endButton?: string;
  /**
   * Required for each slide, but reached only through the final button, so it can't run while
   * `endButton` is missing or empty.
   */
  onEndPress: () => void;
}

export const Slide = ({ slide, size, endButton, onEndPress }: SlideProps) => (
  <View style={[CommonStyles.slideWrapper, size]}>
    {/* Focusable, so that it can be scrolled by keyboard. */}
    <ScrollView tabIndex={0} contentContainerStyle={CommonStyles.slide}>
      {slide.title ? (
        <Text role="heading" style={CommonStyles.slideTitle}>
          {slide.title}
        </Text>
      ) : null}
      {slide.welcomeQuote ? <Text style={CommonStyles.slideDescription}>{slide.welcomeQuote}</Text> : null}
      <Picture of={slide.bannerImage} label="Banner" style={CommonStyles.slideBannerImageWrapper} />
      <View style={CommonStyles.slideDescriptionWrapper}>
        {slide.description?.map((paragraph, place) => {
          // Paragraphs carry no id, so their position is the key. Inserting one would shift the
          // keys of those after it.
          const key = `${place}`;
          return (
            <Text key={key} style={CommonStyles.slideDescription}>
              {paragraph}
            </Text>
          );
        })}
      </View>
    </ScrollView>
    {endButton ? (
      <Touchable aria-label={endButton} onPress={onEndPress} style={CommonStyles.slideButton}>
        <Text style={CommonStyles.slideButtonText}>{endButton}</Text>
        <Icon name="chevron-forward" size={20} color={Colors.BLACK} />
      </Touchable>
    ) : null}
  </View>
);
