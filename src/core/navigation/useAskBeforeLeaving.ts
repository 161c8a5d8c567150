import { useNavigation, usePreventRemove } from "@react-navigation/native";

/**
 * While there is something to lose, whoever goes back from the screen is asked first. What takes down all screens,
 * as a sign-out does, has asked by itself.
 */
export function useAskBeforeLeaving(mayLose: boolean, ask: () => Promise<boolean>) {
  const navigation = useNavigation();
  usePreventRemove(mayLose, async ({ data: { action } }) => {
    if (action.type === "RESET" || (await ask())) navigation.dispatch(action);
  });
}
