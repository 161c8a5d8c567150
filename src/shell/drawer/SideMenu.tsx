import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { memo, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { applyLanguage, languageOf } from "../language";
import { publishConversations } from "./conversationList";
import { Menu } from "./Menu";
import { useIsSeen } from "./sight";
import { MenuIsSeen } from "./useWhileOpen";

/** The drawer: its menu, and what has to be kept in step for as long as somebody is signed in. */
export const SideMenu = memo(function SideMenu({
  navigation,
}: Pick<DrawerContentComponentProps, "navigation">) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(languageOf);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language in the profile is what counts
  useEffect(() => {
    dispatch(applyLanguage());
  }, [dispatch, language]);

  const channelUsers = useAppSelector((state) => state.channelsUser.channelsUserPayload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newly loaded document is what counts
  useEffect(() => {
    dispatch(publishConversations());
  }, [dispatch, channelUsers]);

  // Out of sight also means out of reach for keyboards and screen readers.
  const isSeen = useIsSeen();
  return (
    <MenuIsSeen value={isSeen}>
      <View style={isSeen ? styles.seen : styles.away}>
        <Menu close={navigation.closeDrawer} />
      </View>
    </MenuIsSeen>
  );
});

const styles = StyleSheet.create({ seen: { flex: 1 }, away: { display: "none" } });
