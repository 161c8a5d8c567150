import { type DrawerContentComponentProps, useDrawerStatus } from "@react-navigation/drawer";
import { memo, useCallback, useDeferredValue, useEffect, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { signOut } from "../../accounts/data";
import { Container, useProjectColour } from "../../components";
import { AlertDialog } from "../../components/dialogs/AlertDialog";
import { isOnline } from "../../core/connectivity";
import { takeBackConnectionRequest } from "../../core/menteeMentor";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { channelUsers } from "../../messaging/data";
import { applyLanguage, languageOf, tellLanguage } from "../language";
import { publishConversations } from "./conversationList";
import { Menu } from "./Menu";
import { useHighlight } from "./useHighlight";
import { useSeen } from "./useSeen";
import { MenuIsSeen } from "./useWhileOpen";

/** The drawer's content, and effects that run as long as the user is signed in. */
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

  useEffect(() => {
    dispatch(takeBackConnectionRequest());
  }, [dispatch]);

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

  // Deferred: the new screen renders first, the highlight follows while the drawer closes.
  const highlight = useDeferredValue(useHighlight(route));
  const isInChat = useDeferredValue(route === "Message");

  // A closed drawer is hidden from screen readers and keyboards. The sign-out dialog stays mounted when the drawer
  // closes.
  const isOpen = useDrawerStatus() === "open";
  const isSeen = useSeen(isOpen);
  return (
    <Container safeAreaViewColor={colour}>
      <MenuIsSeen value={isSeen}>
        <View aria-hidden={!isOpen} style={isSeen ? styles.seen : styles.away}>
          <Menu
            highlight={highlight}
            isInChat={isInChat}
            close={navigation.closeDrawer}
            askToSignOut={askToSignOut}
          />
        </View>
      </MenuIsSeen>
      <AlertDialog
        route="LogOut"
        isVisible={asksToSignOut}
        alertTitle={Strings.ALERT_MESSAGES.SIGN_OUT}
        content={Strings.ALERT_MESSAGES.LOGOUT_CONFIRMATION}
        handleSubmit={answer(() => dispatch(signOut()).catch(() => undefined))}
        handleDismiss={answer()}
      />
    </Container>
  );
});

const styles = StyleSheet.create({
  seen: { flex: 1 },
  // Phones keep the menu rendered, as it can be swiped in at any time.
  away: Platform.OS === "web" ? { display: "none" } : { flex: 1 },
});
