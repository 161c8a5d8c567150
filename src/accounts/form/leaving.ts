import { useNavigation } from "@react-navigation/native";
import { navigationRef, resetStackAndNavigate } from "../../core/navigation";

/** To the screen before. A link can open a form with nothing beneath it. */
export function useStepBack() {
  const navigation = useNavigation();
  return () => (navigation.canGoBack() ? navigation.goBack() : resetStackAndNavigate("WelcomeScreen"));
}

/** To the welcome screen, past all forms; back into the app for somebody who is signed in and came by a link. */
export function useWayOut() {
  const navigation = useNavigation();
  const stepBack = useStepBack();
  return () => {
    const isWelcomeBeneath = navigation.getState()?.routes.some(({ name }) => name === "WelcomeScreen");
    if (isWelcomeBeneath) navigationRef.navigate("WelcomeScreen");
    else stepBack();
  };
}
