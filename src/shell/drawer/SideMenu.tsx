import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { memo, useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { signOut } from "../../accounts/data";
import { Container, useProjectColour } from "../../components";
import { isOnline } from "../../core/connectivity";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { channelUsers } from "../../messaging/data";
import { applyLanguage, languageOf, tellLanguage } from "../language";
import { publishConversations } from "./conversationList";
import { Menu } from "./Menu";
import { useSight } from "./sight";
import { useHighlight } from "./useHighlight";
import { MenuIsSeen } from "./useWhileOpen";

/** The drawer: its menu, and what has to be kept in step for as long as somebody is signed in. */
export const SideMenu = memo(function SideMenu({
  navigation,
  route,
}: Pick<DrawerContentComponentProps, "navigation"> & { route: string | undefined }) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(languageOf);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language in the profile is what counts
  useEffect(() => {
    dispatch(applyLanguage());
  }, [dispatch, language]);

  const online = useAppSelector(isOnline);
  useEffect(() => {
    if (online) dispatch(tellLanguage());
  }, [dispatch, online]);

  const loaded = useAppSelector(channelUsers);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newly loaded document is what counts
  useEffect(() => {
    dispatch(publishConversations());
  }, [dispatch, loaded]);

  const colour = useProjectColour();
  const [asksToSignOut, setAsksToSignOut] = useState(false);
  const askToSignOut = useCallback(() => setAsksToSignOut(true), []);
  const answer = (step?: () => void) => () => {
    setAsksToSignOut(false);
    step?.();
  };

  const highlight = useHighlight(route);

  // Out of sight also means out of reach for keyboards and screen readers. The question outlasts the menu.
  const isSeen = useSight() !== "none";
  return (
    <Container
      safeAreaViewColor={colour}
      route="LogOut"
      isVisible={asksToSignOut}
      alertTitle={Strings.ALERT_MESSAGES.SIGN_OUT}
      content={Strings.ALERT_MESSAGES.LOGOUT_CONFIRMATION}
      handleSubmit={answer(() => dispatch(signOut()).catch(() => undefined))}
      handleDismiss={answer()}
    >
      <MenuIsSeen value={isSeen}>
        <View style={isSeen ? styles.seen : styles.away}>
          <Menu
            highlight={highlight}
            isInChat={route === "Message"}
            close={navigation.closeDrawer}
            askToSignOut={askToSignOut}
          />
        </View>
      </MenuIsSeen>
    </Container>
  );
});

const styles = StyleSheet.create({ seen: { flex: 1 }, away: { display: "none" } });
