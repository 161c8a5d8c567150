import { StyleSheet, Text, View } from "react-native";
import { CheckBox, InfoTip, RadioButton, space, typography } from "../../components";
import { Strings } from "../../core/texts";
import type { Profile } from "./useProfile";

/** The server's names of the notification channels, with their labels in both languages. */
const ways = [
  { value: "email_or_sms", en: "SMS/Email", cy: "SMS/E-bost" },
  { value: "push", en: "Push", cy: "Gwthio" },
  { value: "push_and_email_or_sms", en: "Both", cy: "Y ddau" },
];

export function Notifications({ form, change }: Profile) {
  const { NOTIFICATIONS, NEW_MESSAGE_NOTIFICATION, NOIFICATION_PREFERENCES, TOOL_TIP_TEXT } =
    Strings.PROFILE_SCREEN;
  const language = Strings.getLanguage() === "en" ? "en" : "cy";
  return (
    <View>
      <Text style={typography.strong}>{NOTIFICATIONS}</Text>
      <CheckBox
        checked={form.messageNotifications}
        onPress={() => change({ messageNotifications: !form.messageNotifications })}
      >
        {NEW_MESSAGE_NOTIFICATION}
      </CheckBox>
      <View style={styles.heading}>
        <Text style={[typography.strong, styles.words]}>{NOIFICATION_PREFERENCES}</Text>
        <InfoTip about={NOIFICATION_PREFERENCES}>{TOOL_TIP_TEXT}</InfoTip>
      </View>
      <View role="radiogroup" aria-label={NOIFICATION_PREFERENCES}>
        {ways.map(({ value, [language]: name }) => (
          <RadioButton
            key={value}
            checked={form.notificationType === value}
            onPress={() => change({ notificationType: value })}
          >
            {name}
          </RadioButton>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", marginTop: space.s },
  words: { flexShrink: 1 },
});
