import { Icon } from "../../../components";
import { Touchable } from "../../../components/buttons/Touchable";
import Colors from "../../../components/Colors";
import { useColumnWidth } from "../../../components/columnWidth";
import Picture from "../../../components/Picture";
import { useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";
import type { Attachment as Attached } from "./attachments";
import { FileCard } from "./FileCard";
import { MessageStyles, widest } from "./MessageStyles";
import { openPicture, playVideo } from "./opening";
import type { RowPress } from "./Said";

interface AttachmentProps {
  attachment: Attached;
  press?: RowPress;
  /** The most width that it can get. */
  room?: number;
}

/** The picture, video or file of a message. Has its final size before it loads, to avoid a layout shift in the list. */
export function Attachment({ attachment, press, room = widest }: AttachmentProps) {
  const dispatch = useAppDispatch();
  // Limited here: phones work the height out before they apply `maxWidth`.
  const width = Math.min(useColumnWidth(0.55), room);
  const { OPEN_PICTURE, PLAY_VIDEO } = Strings.APP_NOTICES.SPOKEN;
  switch (attachment.is) {
    case "file":
      return <FileCard file={attachment.file} press={press} />;
    case "picture":
      return (
        <Touchable
          aria-label={OPEN_PICTURE}
          style={[MessageStyles.media, MessageStyles.picture, { width }]}
          onPress={() => openPicture(attachment.thumbnail, attachment.full)}
          onLongPress={press?.onLongPress}
          {...press?.spoken}
        >
          <Picture of={attachment.thumbnail} fit="cover" style={MessageStyles.img} />
        </Touchable>
      );
    default: {
      const { address } = attachment;
      const type = attachment.is === "video" ? attachment.type : undefined;
      return (
        // A tile instead of a live player: dozens of players in a list exhaust the memory of old phones.
        <Touchable
          aria-label={PLAY_VIDEO}
          style={[MessageStyles.media, MessageStyles.stage, { width }]}
          onPress={() => dispatch(playVideo(address, type))}
          onLongPress={press?.onLongPress}
          {...press?.spoken}
        >
          {attachment.is === "hosted video" && (
            <Picture of={attachment.preview} otherwise={null} fit="cover" style={MessageStyles.preview} />
          )}
          <Icon set="awesome" name="play-circle" size={56} color={Colors.WHITE} />
        </Touchable>
      );
    }
  }
}
