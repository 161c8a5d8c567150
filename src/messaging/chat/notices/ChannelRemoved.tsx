import { StyleSheet } from "react-native";
import { Button, inkOf, radius, StateView, space, useProjectColour } from "../../../components";
import Images from "../../../components/Images";
import { projectSwitcher } from "../../../core/project";
import { useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";

/**
 * The user is no longer a member of this channel. The button goes to the choice of projects, which loads them again.
 */
export function ChannelRemoved() {
  const dispatch = useAppDispatch();
  const borderColor = inkOf(useProjectColour());
  const { CHANNEL_NOT_FOUND, YOU_HAVE_BEEN_REMOVIED, CONTINUE } = Strings.MESSAGE_SCREEN;
  return (
    <StateView
      picture={Images.NO_RESULT_FOUND}
      title={CHANNEL_NOT_FOUND.trim()}
      text={YOU_HAVE_BEEN_REMOVIED.trim()}
    >
      <Button onPress={() => dispatch(projectSwitcher())} style={[styles.button, { borderColor }]}>
        {CONTINUE}
      </Button>
    </StateView>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 100,
    minHeight: 50,
    marginTop: space.m,
    paddingHorizontal: space.m,
    borderWidth: 2,
    borderRadius: radius.s,
  },
});
