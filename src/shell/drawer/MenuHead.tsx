import { useDrawerStatus } from "@react-navigation/drawer";
import { type ComponentRef, useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon, radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { capitalizeFirstLetter } from "../../core/formatting";
import { person, projectName, setSideMenuItems } from "../../core/project";
import type { RootState } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { leadTo } from "../../platform/views/leadTo";
import { useWhileOpen } from "./useWhileOpen";

/** "Mia F (you)" */
function userName(state: RootState): string | undefined {
  const user = person(state)?.attributes;
  if (!user) return undefined;
  const you = Strings.getLanguage() === "cy" ? "(ti)" : "(you)";
  return [capitalizeFirstLetter(user.first_name), user.last_name?.charAt(0), you].filter(Boolean).join(" ");
}

/** The project's logo and name, the user's name, and the button to switch projects. */
export function MenuHead({ switchProject }: { switchProject: () => void }) {
  useLanguage();
  const logo = useWhileOpen((state) => pictureAddress(setSideMenuItems(state)?.logoImage));
  const name = useWhileOpen(projectName);
  const user = useWhileOpen(userName);
  const isOpen = useDrawerStatus() === "open";
  const title = useRef<ComponentRef<typeof View>>(null);
  // Moves the screen reader's focus into the menu, which now covers the button that opened it.
  useEffect(() => {
    if (isOpen) leadTo(title.current);
  }, [isOpen]);
  const { PROJECT_SWITCHER, SWITCH_PROJECT } = Strings.HEADER_TEXTS;
  return (
    <View style={styles.head}>
      {logo && (
        <Picture
          of={logo}
          otherwise={null}
          style={styles.logo}
          label={Strings.APP_NOTICES.SPOKEN.PARTNER_LOGO}
        />
      )}
      <View ref={title} accessible role="heading">
        <Text style={[typography.title, typography.centred, styles.text]} numberOfLines={3}>
          {name}
        </Text>
      </View>
      <Touchable aria-label={PROJECT_SWITCHER} onPress={switchProject} style={styles.switch}>
        <Text style={[typography.strong, styles.text]}>{SWITCH_PROJECT}</Text>
        <Icon set="awesome" name="angle-double-right" size={20} color={Colors.WHITE} />
      </Touchable>
      {user && <Text style={[typography.body, styles.text]}>{user}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: "center",
    gap: space.s,
    padding: space.m,
    borderBottomWidth: 1,
    borderBottomColor: "rgba(255, 255, 255, 0.5)",
  },
  logo: { width: 230, height: 150 },
  text: { color: Colors.WHITE },
  switch: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: Colors.WHITE,
    borderRadius: radius.pill,
  },
});
