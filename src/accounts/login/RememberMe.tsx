import { CheckBox } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

/** Whether this phone may offer a sign-in without typing next time. */
export const RememberMe = ({ checked, onPress }: { checked: boolean; onPress: () => void }) => (
  <CheckBox
    checked={checked}
    aria-label={`Remember Me checkbox ${checked ? "checked" : "unchecked"}`}
    onPress={onPress}
    emptyColour="#000"
    textStyle={{ color: Colors.GRAY }}
  >
    {Strings.LOGIN_SCREEN.REMEMBER_ME}
  </CheckBox>
);
