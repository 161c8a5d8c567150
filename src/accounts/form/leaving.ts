import { useNavigation } from "@react-navigation/native";
import { navigationRef, resetStackAndNavigate } from "../../core/navigation";

/** Goes to the previous screen. Fallback for a form opened by a deep link: the welcome screen. */
export function useStepBack() {
  const navigation = useNavigation();
  return () => (navigation.canGoBack() ? navigation.goBack() : resetStackAndNavigate("WelcomeScreen"));
}

/** Leaves all forms for the welcome screen, or for the app if the user is signed in and came by a deep link. */
export function useWayOut() {
  const navigation = useNavigation();
  const stepBack = useStepBack();
  return () => {
    const isWelcomeBeneath = navigation.getState()?.routes.some(({ name }) => name === "WelcomeScreen");
    if (isWelcomeBeneath) navigationRef.navigate("WelcomeScreen");
    else stepBack();
  };
}
