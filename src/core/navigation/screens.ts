import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import type { RouteName, Routes } from "./routes";

/** Parameters of the current route. Each may be missing, for example after a deep link. */
export const useParams = <Name extends RouteName>() =>
  (useRoute().params ?? {}) as Partial<NonNullable<Routes[Name]>>;

/**
 * Passes values and callbacks to the header: `useHeader({ title, handleSubmit })`. Memoise functions with
 * `useCallback`, or the header updates on every render.
 */
export function useHeader(params: Record<string, unknown>) {
  const navigation = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: compare the values, not the object around them
  useEffect(() => {
    navigation.setParams(params);
  }, [navigation, ...Object.values(params)]);
}
