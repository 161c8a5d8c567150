import { Alert, type AlertButton } from "react-native";

/** The phone's own dialog, outside of the app's screens. */
export const systemAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);
