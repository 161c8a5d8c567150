import { DrawerActions } from "@react-navigation/native";
import { Keyboard } from "react-native";
import { navigationRef, resetStackAndNavigate } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { type Control, handler } from "./header";

export const menu = (): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.MENU,
  picture: "MENU",
  size: 22,
  press(navigation) {
    navigation.dispatch(DrawerActions.openDrawer());
    Keyboard.dismiss();
  },
});

const arrow = { glyph: "angle-left", size: 36 } as const;

export const back = (): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.BACK,
  ...arrow,
  press: (navigation) => navigation.goBack(),
});

/** A back arrow with the screen's own handler. */
export const backTo = (handle: unknown): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.BACK,
  ...arrow,
  press: handler(handle),
});

export const home = (): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.HOME,
  glyph: "home",
  size: 30,
  press: () => resetStackAndNavigate("LandingPage"),
});

export const bell = (count: unknown): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.NOTIFICATION_ICON,
  glyph: "bell-o",
  size: 30,
  press: () => navigationRef.navigate("NotificationScreen"),
  unread: typeof count === "number" ? count : 0,
});

export const certificate = (handle: unknown): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.DOWNLOAD_CERTIFICATE,
  picture: "GAMMIFICATION_CERTIFICATE",
  size: 30,
  press: handler(handle),
});
