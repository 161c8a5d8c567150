// What keeps a field in sight while the phone's keyboard covers half of the screen.
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from "react-native-keyboard-controller";
