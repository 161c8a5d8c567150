import { CheckBox } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

/** If checked, this phone offers to sign in with one tap next time. */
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
