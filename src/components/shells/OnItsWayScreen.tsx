/*
 * Shows a fixed picture with a title and a text, centred in the usual screen layout, without any
 * action.
 */
import { Strings, useLanguage } from "../../core/texts";
import Images from "../Images";
import { Container } from "./Container";
import { StateView } from "./StateView";

/** Stands wherever a screen is still being built. */
export function OnItsWayScreen() {
  useLanguage();
  // Read while rendering, not at module level, so that each render takes the current texts.
  const { ON_ITS_WAY, ON_ITS_WAY_DETAIL } = Strings.APP_NOTICES;
  return (
    <Container>
      <StateView picture={Images.JOURNEY} pictureStyle={size} title={ON_ITS_WAY} text={ON_ITS_WAY_DETAIL} />
    </Container>
  );
}

const size = { width: 220, height: 180 };
