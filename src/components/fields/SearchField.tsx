import { useState } from "react";
import { Keyboard, Platform, StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { inkOf, useProjectColour } from "../projectColour";
import { radius, space, touchSize } from "../spacing";
import { typography } from "../typography";

interface SearchFieldProps extends Pick<TextInputProps, "placeholder" | "aria-label" | "style"> {
  text: string;
  onChangeText: (text: string) => void;
  /** Called by the clear button. By default it empties the field. */
  onClear?: () => void;
  /** Adds a search button. Without it, the caller searches on every change. */
  onSearch?: () => void;
  /** Label of the search button, for screen readers. */
  searchLabel?: string;
  /** Enables the button without a text, for example when filters are set. */
  canSearch?: boolean;
}

export function SearchField({
  text,
  onChangeText,
  onClear = () => onChangeText(""),
  onSearch,
  searchLabel,
  canSearch = text !== "",
  placeholder = Strings.PLACEHOLDERS.SEARCH,
  style,
  ...rest
}: SearchFieldProps) {
  useLanguage();
  const { CLEAR_SEARCH } = Strings.APP_NOTICES.SPOKEN;
  const [isFocused, setFocused] = useState(false);
  const colour = inkOf(useProjectColour());
  const afterKeyboard = (act: () => void) => () => {
    Keyboard.dismiss();
    act();
  };
  return (
    <View style={[styles.box, isFocused && { borderColor: colour }, style]}>
      {!onSearch && <Icon name="search" size={20} color={Colors.GRAY} />}
      <TextInput
        aria-label={placeholder}
        {...rest}
        value={text}
        onChangeText={onChangeText}
        placeholder={placeholder}
        maxFontSizeMultiplier={1.5}
        placeholderTextColor={Colors.PLACEHOLDER}
        spellCheck
        autoCorrect
        returnKeyType="search"
        onSubmitEditing={canSearch ? onSearch : undefined}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        underlineColorAndroid="transparent"
        style={[typography.body, styles.text]}
      />
      {!!text.trim() && (
        <Touchable aria-label={CLEAR_SEARCH} onPress={afterKeyboard(onClear)} style={styles.button}>
          <Icon name="close" size={20} color={Colors.GRAY} />
        </Touchable>
      )}
      {onSearch && canSearch && (
        <Touchable
          aria-label={searchLabel ?? placeholder}
          onPress={afterKeyboard(onSearch)}
          style={styles.button}
        >
          <Icon name="search" size={22} color={Colors.TITLE_TEXT} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: touchSize + 4,
    paddingLeft: space.m,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
  },
  text: {
    flex: 1,
    minWidth: 0,
    minHeight: touchSize,
    marginLeft: space.s,
    lineHeight: undefined,
    // The surrounding frame shows the focus, as on phones.
    ...Platform.select({ web: { outlineStyle: "none" } as object }),
  },
  button: { alignItems: "center" },
});
