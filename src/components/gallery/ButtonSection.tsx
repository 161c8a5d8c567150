/*
 * Renders samples of the shared buttons in their normal, disabled and busy looks, with labels
 * taken from the shared texts. Nothing is kept between renders, and the handlers passed in have no
 * effect, so the section can be shown anywhere without setup.
 */
import { Strings } from "../../core/texts";
import { AuthButton } from "../buttons/AuthButton";
import { BackButton } from "../buttons/BackButton";
import { Button } from "../buttons/Button";
import { MainButton } from "../buttons/MainButton";
import { OutlinedButton } from "../buttons/OutlinedButton";

/**
 * Fills the handler props of the pressable samples. The disabled and busy ones are given no
 * handler.
 */
const nothing = () => undefined;

export const ButtonSection = () => (
  <>
    <BackButton goBack={nothing} />
    <AuthButton onPress={nothing}>{Strings.WELCOME_SCREEN.SIGN_IN}</AuthButton>
    <AuthButton disabled>{Strings.APP_NOTICES.START_UP_FAILED}</AuthButton>
    <MainButton onPress={nothing}>{Strings.ONBOARDING_SCREEN.MENTOR.LETS_GET_STARTED}</MainButton>
    <MainButton busy>{Strings.COMMUNITIES_SCREEN.SUBMIT}</MainButton>
    <OutlinedButton onPress={nothing}>{Strings.MESSAGE_SCREEN.VIEW_MENTOR_PROFILE}</OutlinedButton>
    <Button onPress={nothing}>{Strings.RETRY}</Button>
    <Button disabled>{Strings.RETRY}</Button>
  </>
);
