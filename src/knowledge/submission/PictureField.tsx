import { StyleSheet, Text, View } from "react-native";
import {
  GlyphButton,
  Icon,
  inkOf,
  OutlinedButton,
  PagePicture,
  pickFile,
  radius,
  space,
  typography,
  useProjectColour,
} from "../../components";
import Colors from "../../components/Colors";
import { pictureAddress } from "../../core/device";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import type { Illustration } from "./draft";

interface PictureFieldProps {
  picture: Illustration;
  onChange: (picture: Illustration) => void;
  label: string;
}

/** Shows the picture and lets the user replace it. Only a newly chosen one can be removed. */
export function PictureField({ picture, onChange, label }: PictureFieldProps) {
  const dispatch = useAppDispatch();
  const colour = inkOf(useProjectColour());
  const { picked, stored } = picture;
  const address = picked?.url ?? pictureAddress(stored?.image_id);
  async function choose() {
    const chosen = await dispatch(pickFile("pictures"));
    if (chosen) onChange({ ...picture, picked: chosen });
  }
  return (
    <View style={styles.field}>
      {address && (
        <View>
          <PagePicture of={address} label={label} />
          {picked && (
            <GlyphButton
              aria-label={Strings.formatString(Strings.APP_NOTICES.SPOKEN.REMOVE, { name: label })}
              glyph="close"
              onPress={() => onChange({ ...picture, picked: undefined })}
              style={styles.remove}
            />
          )}
        </View>
      )}
      <OutlinedButton onPress={choose}>
        <View style={styles.upload}>
          <Icon name="camera-outline" size={20} color={colour} />
          <Text style={[typography.strong, { color: colour }]}>
            {Strings.SUBMIT_ARTICLE_SCREEN.CLICK_HERE}
          </Text>
        </View>
      </OutlinedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.s },
  upload: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
  remove: {
    position: "absolute",
    top: space.s,
    right: space.s,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
  },
});
