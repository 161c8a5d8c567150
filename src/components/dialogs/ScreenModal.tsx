import { Modal, type ModalProps } from "react-native";
import { useOnFocusedScreen } from "../../core/navigation";

/** A layer above the screen that it was opened from. It leaves with that screen, and comes back with it. */
export const ScreenModal = (props: ModalProps) => useOnFocusedScreen() && <Modal transparent {...props} />;
