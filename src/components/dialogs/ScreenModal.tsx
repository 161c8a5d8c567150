import { Modal, type ModalProps } from "react-native";
import { useOnFocusedScreen } from "../../core/navigation";

/** A modal that is hidden while its screen isn't focused. */
export const ScreenModal = (props: ModalProps) => useOnFocusedScreen() && <Modal transparent {...props} />;
