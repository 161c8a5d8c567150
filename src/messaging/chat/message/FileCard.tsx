import { ActivityIndicator, Text, View } from "react-native";
import { Touchable } from "../../../components/buttons/Touchable";
import Images from "../../../components/Images";
import Picture from "../../../components/Picture";
import { useProjectColour } from "../../../components/projectColour";
import { saveAttachment } from "../../../core/device";
import { bytesConverter } from "../../../core/formatting";
import { useSingleRun } from "../../../core/running";
import { Strings } from "../../../core/texts";
import type { AttachedFile } from "../../records";
import { MessageStyles } from "./MessageStyles";
import type { RowPress } from "./Said";

/** A file that the app can't display: name, size and a download button. */
export function FileCard({ file, press }: { file: AttachedFile; press?: RowPress }) {
  const [save, saving] = useSingleRun(() => saveAttachment(file));
  const colour = useProjectColour();
  const name = file.attachment_filename?.trim();
  const { DOWNLOAD_FILE } = Strings.APP_NOTICES.SPOKEN;
  return (
    <View style={MessageStyles.attachmentContainer}>
      <View style={MessageStyles.fileNameContainer}>
        <Text style={MessageStyles.textName}>{name}</Text>
        <Text style={MessageStyles.textDate}>{bytesConverter(file.attachment_size ?? 0)}</Text>
      </View>
      <Touchable
        aria-label={name ? `${DOWNLOAD_FILE}, ${name}` : DOWNLOAD_FILE}
        aria-busy={saving}
        disabled={saving}
        style={MessageStyles.buttonContainer}
        onPress={() => save()}
        {...press?.spoken}
      >
        {saving ? (
          <ActivityIndicator color={colour} />
        ) : (
          <Picture of={Images.DOWNLOAD_ICON} style={MessageStyles.downloadIconStyle} />
        )}
      </Touchable>
    </View>
  );
}
