/*
 * Draws the states a screen shows in place of its content. The offline, failed and empty views
 * only choose picture and texts and hand their buttons as children to one shared layout, which
 * puts them below the text. The busy view skips that layout and centres a spinner instead.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { OutlinedButton } from "../buttons/OutlinedButton";
import Images, { type AnyPicture } from "../Images";
import Picture from "../Picture";
import { space } from "../spacing";
import { typography } from "../typography";
import { Ring } from "./Spinner";

/**
 * An empty title or text is left out just like a missing one, so no blank heading is rendered.
 */
interface StateViewProps {
  picture: AnyPicture;
  title?: string;
  text?: string;
  children?: ReactNode;
}

/** Empty or error state: picture, title, text and actions. */
export const StateView = ({ picture, title, text, children }: StateViewProps) => (
  // Scrollable, because large fonts may not fit on a small phone.
  <ScrollView contentContainerStyle={styles.place} bounces={false}>
    <Picture of={picture} style={styles.picture} />
    {title ? (
      <Text role="heading" style={[typography.title, typography.centred]}>
        {title}
      </Text>
    ) : null}
    {text ? <Text style={[typography.body, typography.centred, styles.text]}>{text}</Text> : null}
    {children}
  </ScrollView>
);

function RetryButton({ onPress }: { onPress: () => void }) {
  useLanguage();
  return (
    <OutlinedButton onPress={onPress} style={styles.retry}>
      {Strings.RETRY}
    </OutlinedButton>
  );
}

/**
 * Needs no text of its own, since `Ring` carries the spoken loading label.
 */
export const BusyView = () => (
  <View style={styles.place}>
    <Ring />
  </View>
);

/**
 * The retry handler is required here, unlike in `FailedView`, because the button is always shown.
 */
export function OfflineView({ onRetry }: { onRetry: () => void }) {
  useLanguage();
  return (
    <StateView
      picture={Images.NO_INTERNET_CONNECTION_IMAGE}
      title={Strings.WHOOPS}
      text={Strings.NETWORK_ERROR}
    >
      <RetryButton onPress={onRetry} />
    </StateView>
  );
}

/**
 * Without `onRetry` there is no retry button. Additional actions come below it.
 */
interface FailedViewProps {
  text?: string;
  onRetry?: () => void;
  /** Additional actions. */
  children?: ReactNode;
}

export function FailedView({ text, onRetry, children }: FailedViewProps) {
  useLanguage();
  // Only a missing text gets the default message. `WhenLoaded` relies on this: for `failed ===
  // true` it passes undefined, and for an error message the message itself. An empty string would
  // show no text at all.
  return (
    <StateView
      picture={Images.NO_RESULT_FOUND}
      title={Strings.WHOOPS}
      text={text ?? Strings.APP_NOTICES.SOMETHING_WENT_WRONG}
    >
      {onRetry && <RetryButton onPress={onRetry} />}
      {children}
    </StateView>
  );
}

interface EmptyViewProps {
  title?: string;
  text?: string;
  children?: ReactNode;
}

/**
 * The title has no default, so without one only the picture and the text appear.
 */
export function EmptyView({ title, text, children }: EmptyViewProps) {
  useLanguage();
  return (
    <StateView
      picture={Images.NO_RESULT_FOUND}
      title={title}
      text={text ?? Strings.APP_NOTICES.NOTHING_HERE_YET}
    >
      {children}
    </StateView>
  );
}

/**
 * `place` serves both the scroll content and the busy view. `flexGrow` stretches short content to
 * the full height, so that it can be centred, while taller content can still grow and scroll.
 */
const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: space.s, padding: space.l },
  picture: { width: 150, height: 120, marginBottom: space.s },
  text: { maxWidth: 480 },
  retry: { minWidth: 100, marginTop: space.m },
});
