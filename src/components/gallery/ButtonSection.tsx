import { Strings } from "../../core/texts";
import { AuthButton } from "../controls/AuthButton";
import { BackButton } from "../controls/BackButton";
import { Button } from "../controls/Button";

const nothing = () => undefined;

export const ButtonSection = () => (
  <>
    <BackButton goBack={nothing} />
    <AuthButton onPress={nothing}>{Strings.WELCOME_SCREEN.SIGN_IN}</AuthButton>
    <AuthButton disabled>{Strings.APP_NOTICES.START_UP_FAILED}</AuthButton>
    <Button onPress={nothing}>{Strings.RETRY}</Button>
    <Button disabled>{Strings.RETRY}</Button>
  </>
);
