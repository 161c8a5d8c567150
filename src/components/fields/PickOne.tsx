import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Backdrop } from "../dialogs/Backdrop";
import { ScreenModal } from "../dialogs/ScreenModal";

/** A text, or an object whose `key` is shown. */
type Option = string | { key: string };

export interface DropdownProps {
  data?: Option[];
  /** The displayed value. Controlled: pass the new choice here. */
  defaultValue: string;
  onChangeHandler: (index: number, value: Option) => void;
  isDisabled?: boolean;
  dropDownStyle?: StyleProp<ViewStyle>;
  /** Accessibility label of the field, and prefix of the labels of its options. */
  accessibilityId?: string;
}

interface PickOneProps extends DropdownProps {
  fieldStyle: StyleProp<ViewStyle>;
  rowTextStyle: StyleProp<TextStyle>;
  rowStyle: StyleProp<ViewStyle>;
  listStyle: StyleProp<ViewStyle>;
  icon: ReactNode;
  textStyle: StyleProp<TextStyle>;
}

const gap = 10;
const wordOf = (option: Option) => (typeof option === "string" ? option : option.key);

/** Base of both drop-downs: a field with a list of options below it. */
export function PickOne({
  data = [],
  defaultValue,
  onChangeHandler,
  accessibilityId,
  ...props
}: PickOneProps) {
  const window = useWindowDimensions();
  const field = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<{ top: number; left: number; width: number } | null>(null);
  const open = () =>
    field.current?.measureInWindow((left, top, width, height) =>
      // Near the bottom of the screen, the list moves up to fit.
      setPlace({ left, width, top: Math.min(top + height + gap, window.height - 200) }),
    );
  const close = () => setPlace(null);

  return (
    <View ref={field} collapsable={false}>
      <Touchable
        aria-label={accessibilityId ?? defaultValue}
        aria-expanded={!!place}
        disabled={props.isDisabled}
        onPress={open}
        style={[styles.field, props.fieldStyle]}
      >
        <Text style={[styles.text, props.textStyle]}>{defaultValue}</Text>
        {props.icon}
      </Touchable>
      {place && (
        <ScreenModal onRequestClose={close} aria-label={accessibilityId ?? defaultValue}>
          <Backdrop onPress={close} style={StyleSheet.absoluteFill} />
          <View style={[styles.place, place]} pointerEvents="box-none">
            <ScrollView style={[styles.list, props.listStyle, props.dropDownStyle]}>
              {data.map((option, index) => (
                <Pressable
                  key={wordOf(option)}
                  role="button"
                  aria-label={accessibilityId ? `${accessibilityId}_${index}` : wordOf(option)}
                  onPress={() => {
                    close();
                    onChangeHandler(index, option);
                  }}
                  style={[styles.row, props.rowStyle]}
                >
                  <Text style={props.rowTextStyle}>{wordOf(option)}</Text>
                </Pressable>
              ))}
            </ScrollView>
          </View>
        </ScreenModal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { flexShrink: 1 },
  place: { position: "absolute" },
  list: { flexGrow: 0, boxShadow: "0 4px 16px rgba(0, 0, 0, 0.2)" },
  row: {
    backgroundColor: Colors.WHITE,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
