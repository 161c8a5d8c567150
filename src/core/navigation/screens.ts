import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import type { RouteName, Routes } from "./routes";

/** The parameters of the screen's own route. Any may be missing: a screen can be opened from anywhere. */
export const useParams = <Name extends RouteName>() =>
  (useRoute().params ?? {}) as Partial<NonNullable<Routes[Name]>>;

/**
 * Hands the header what it shows and calls: `useHeader({ title, handleSubmit })`. Values that are new at each
 * drawing set the header anew each time, so keep functions stable with `useCallback`.
 */
export function useHeader(params: Record<string, unknown>) {
  const navigation = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the values count, not the record that carries them
  useEffect(() => {
    navigation.setParams(params);
  }, [navigation, ...Object.values(params)]);
}
