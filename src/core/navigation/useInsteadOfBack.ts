import { useNavigation, usePreventRemove } from "@react-navigation/native";

/** Every way back does this instead: the header's arrow, a swipe, the phone's button. Links may still lead away. */
export function useInsteadOfBack(act: () => void) {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    if (action.type === "GO_BACK" || action.type === "POP") act();
    else navigation.dispatch(action);
  });
}
