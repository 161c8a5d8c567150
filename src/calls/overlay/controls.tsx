import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Icon, type IconName, radius, Touchable } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";
import type { Call, CallView } from "../call/Call";

interface RoundButtonProps {
  label: string;
  icon: IconName<"materialCommunity">;
  size: number;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const RoundButton = ({ label, icon, size, style, ...rest }: RoundButtonProps) => (
  <Touchable
    {...rest}
    aria-label={label}
    style={[
      styles.button,
      { width: size, height: size, minWidth: size, minHeight: size },
      rest.disabled && styles.disabled,
      style,
    ]}
  >
    <Icon set="materialCommunity" name={icon} size={size / 2.2} color={Colors.WHITE} />
  </Touchable>
);

interface OwnControlProps {
  call: Call;
  view: CallView;
  size: number;
}

export function MicrophoneButton({ call, view, size }: OwnControlProps) {
  const { MUTE, UNMUTE } = Strings.CALL_NOTICES.SPOKEN;
  return (
    <RoundButton
      label={view.microphone ? MUTE : UNMUTE}
      icon={view.microphone ? "microphone" : "microphone-off"}
      size={size}
      disabled={view.stage !== "joined"}
      onPress={call.toggleMicrophone}
    />
  );
}

export const EndButton = ({ call, view, size }: OwnControlProps) => (
  <RoundButton
    label={Strings.CALL_NOTICES.SPOKEN.END}
    icon="phone-hangup"
    size={size}
    disabled={!view.canEnd}
    onPress={call.hangUp}
    style={styles.end}
  />
);

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.pill,
    backgroundColor: "rgba(47, 58, 64, 0.85)",
  },
  end: { backgroundColor: Colors.RED },
  disabled: { opacity: 0.4 },
});
