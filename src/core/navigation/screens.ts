import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import type { RouteName, Routes } from "./routes";

/** Parameters of the current route. Each may be missing, for example after a deep link. */
export const useParams = <Name extends RouteName>() =>
  (useRoute().params ?? {}) as Partial<NonNullable<Routes[Name]>>;

/** Changes parameters of the current route. The function is stable. */
export const useSetParams = <Name extends RouteName>(): ((
  params: Partial<NonNullable<Routes[Name]>>,
) => void) => useNavigation().setParams;

/** What screens can pass to their headers. */
export type HeaderKey =
  | "title"
  | "handleBackButtonNavigation"
  | "updateLandingPage"
  | "handleSubmit"
  | "showModal"
  | "handleFile"
  | "IconFlag"
  // Forum
  | "addTopic"
  | "isAdmin"
  | "onTopic"
  // Chat
  | "currentChannelData"
  | "displayAppointmentButton"
  | "showVideoCallModal"
  | "missionAccomplished"
  | "showSmartModerationFlag"
  | "handleSmartModeration"
  | "handleReportMessage";

/**
 * Passes values and callbacks to the header: `useHeader({ title, handleSubmit })`. Memoise functions with
 * `useCallback`, or the header updates on every render.
 */
export function useHeader(params: Partial<Record<HeaderKey, unknown>>) {
  const navigation = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: compare the values, not the object around them
  useEffect(() => {
    navigation.setParams(params);
  }, [navigation, ...Object.values(params)]);
}
