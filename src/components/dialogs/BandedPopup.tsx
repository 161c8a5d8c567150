import { useProjectColour } from "../projectColour";
import { Popup } from "./Popup";
import { PopupBody, type PopupBodyProps } from "./PopupBody";
import { PopupHeader } from "./PopupHeader";

interface BandedPopupProps extends Pick<PopupBodyProps, "footer" | "children"> {
  visible?: boolean;
  title: string;
  /** The cross. The phone's back button and a tap outside leave the pop-up open. */
  onClose: () => void;
}

/** A card over the dimmed screen, with its title on a band in the project's colour. */
export function BandedPopup({ visible = true, title, onClose, footer, children }: BandedPopupProps) {
  const color = useProjectColour();
  return (
    <Popup visible={visible} label={title}>
      <PopupHeader title={title} onClose={onClose} color={color} />
      <PopupBody footer={footer}>{children}</PopupBody>
    </Popup>
  );
}
