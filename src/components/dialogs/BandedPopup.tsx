import { useProjectColour } from "../projectColour";
import { Popup } from "./Popup";
import { PopupBody, type PopupBodyProps } from "./PopupBody";
import { PopupHeader } from "./PopupHeader";

interface BandedPopupProps extends Pick<PopupBodyProps, "footer" | "children"> {
  visible?: boolean;
  title: string;
  /** Only the close button calls this, not the back button or a press outside. */
  onClose: () => void;
}

/** A pop-up with its title on a band in the project's colour. */
export function BandedPopup({ visible = true, title, onClose, footer, children }: BandedPopupProps) {
  const color = useProjectColour();
  return (
    <Popup visible={visible} label={title}>
      <PopupHeader title={title} onClose={onClose} color={color} />
      <PopupBody footer={footer}>{children}</PopupBody>
    </Popup>
  );
}
