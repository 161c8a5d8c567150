// The UI kit: what every screen is built from. Screens come from their features, never from here.
export { AuthButton } from "./controls/AuthButton";
export { AuthTextInput, type AuthTextInputProps } from "./controls/AuthTextInput";
export { BackButton } from "./controls/BackButton";
export { Button } from "./controls/Button";
export type { Field } from "./controls/field";
export { Input } from "./controls/Input";
export { PasswordInput } from "./controls/PasswordInput";
export { TextArea } from "./controls/TextArea";
export { Touchable, type TouchableProps } from "./controls/Touchable";
export { KitProvider } from "./KitProvider";
export { inkOf, inkOn, useProjectColour } from "./projectColour";
export { Container, type ContainerProps } from "./shells/Container";
export { Form } from "./shells/Form";
export { PaginationSpinner, Spinner } from "./shells/Spinner";
export { fontSize, radius, space, touchSize } from "./spacing";
export { typography } from "./typography";
