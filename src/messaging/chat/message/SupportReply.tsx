import { Text } from "react-native";
import { Strings } from "../../../core/texts";
import { MessageStyles } from "./MessageStyles";
import { Bubble, Said } from "./Said";

/** An automatic reply that exists only on the screen, until the support team answers. */
export const SupportReply = () => (
  <Said by="team" heading={{}}>
    <Bubble>
      <Text style={MessageStyles.text}>{Strings.MESSAGE_SCREEN.THANKS_FOR_GETTING_IN_TOUCH}</Text>
      <Text style={MessageStyles.text}>{Strings.MESSAGE_SCREEN.YOUR_MESSAGE_IS_IMPORTANT}</Text>
    </Bubble>
  </Said>
);
