import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { useDrawerStatus } from "@react-navigation/drawer";
import { memo, useEffect, useState } from "react";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { applyLanguage, languageOf } from "../language";
import { publishConversations } from "./conversationList";
import { Menu } from "./Menu";
import { MenuIsSeen } from "./useWhileOpen";

type SideMenuProps = Pick<DrawerContentComponentProps, "navigation">;

/** The drawer: its menu, and what has to be kept in step for as long as somebody is signed in. */
export const SideMenu = memo(function SideMenu({ navigation }: SideMenuProps) {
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

  const isSeen = useIsSeen(navigation);
  return (
    <MenuIsSeen value={isSeen}>
      <Menu close={navigation.closeDrawer} />
    </MenuIsSeen>
  );
});

/** From the first touch that draws the menu in. */
function useIsSeen(navigation: SideMenuProps["navigation"]) {
  const isOpen = useDrawerStatus() === "open";
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const events = navigation as unknown as { addListener(name: string, listener: () => void): () => void };
    const stop = [
      events.addListener("gestureStart", () => setDrawn(true)),
      events.addListener("gestureEnd", () => setDrawn(false)),
      events.addListener("gestureCancel", () => setDrawn(false)),
    ];
    return () => {
      for (const end of stop) end();
    };
  }, [navigation]);
  return isOpen || isDrawn;
}
