import { Alert, type AlertButton } from "react-native";

/** Native dialog, independent of the app's screens. */
export const systemAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);
