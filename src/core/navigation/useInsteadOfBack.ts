import { useNavigation, usePreventRemove } from "@react-navigation/native";

/**
 * Replaces all ways back: header arrow, swipe and Android's back button. Other navigation, such as deep links, still
 * works.
 */
export function useInsteadOfBack(act: () => void) {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    if (action.type === "GO_BACK" || action.type === "POP") act();
    else navigation.dispatch(action);
  });
}
