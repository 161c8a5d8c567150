import { useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import {
  Avatar,
  BottomSheet,
  Icon,
  pickPicture,
  radius,
  space,
  Touchable,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import { type FileData, pictureAddress } from "../../core/device";
import { ownProfile } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { useUpload } from "../../core/useUpload";
import { spokenName } from "../../platform/views/spokenName";
import { type DefaultAvatar, saveDefaultAvatar, saveOwnPicture } from "./savePicture";

interface PicturePickerSheetProps {
  visible: boolean;
  onClose: () => void;
  name: string;
}

type Choice = { file: FileData } | { avatar: DefaultAvatar };

export function PicturePickerSheet({ visible, onClose, name }: PicturePickerSheetProps) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const [choice, setChoice] = useState<Choice>();
  const end = () => {
    setChoice(undefined);
    onClose();
  };
  const { upload, cancel } = useUpload(end);
  const [save, saving] = useSingleRun(async () => {
    if (!choice) return;
    await dispatch("file" in choice ? saveOwnPicture(choice.file, upload) : saveDefaultAvatar(choice.avatar));
    end();
  });
  // A press outside doesn't close it while saving, so that the choice isn't lost if that fails.
  const close = () => saving || end();
  return (
    <BottomSheet
      visible={visible}
      label={Strings.PROFILE_PICTURE.CHANGE}
      onClose={close}
      style={{ height: height * 0.8 }}
    >
      <PictureChoice {...{ name, choice, setChoice, save, saving }} cancel={saving ? cancel : end} />
    </BottomSheet>
  );
}

interface PictureChoiceProps {
  name: string;
  choice: Choice | undefined;
  setChoice: (choice: Choice | undefined) => void;
  /** Missing while it is too late. */
  cancel?: () => void;
  save: () => void;
  saving: boolean;
}

/** Lets the user upload a picture, cropped to a square, or choose one of the server's avatars. */
function PictureChoice({ name, choice, setChoice, cancel, save, saving }: PictureChoiceProps) {
  const dispatch = useAppDispatch();
  const { avatar_id = "", default_avatars = [] } = useAppSelector(ownProfile) ?? {};
  const pick = async (source: "camera" | "gallery") => {
    const file = await dispatch(pickPicture(source, { square: true, cropping: true }));
    if (file) setChoice({ file });
  };
  const chosen = choice && ("file" in choice ? choice.file.url : pictureAddress(choice.avatar.url, 500));
  const isChosen = ({ url }: DefaultAvatar) => !!choice && "avatar" in choice && choice.avatar.url === url;

  const texts = Strings.PROFILE_PICTURE;
  return (
    <>
      <View style={styles.bar}>
        <Touchable onPress={cancel} disabled={!cancel}>
          <Text style={typography.strong}>{Strings.MESSAGE_SCREEN.CANCEL}</Text>
        </Touchable>
        {saving ? (
          <ActivityIndicator color={Colors.BLACK} {...spokenName(Strings.APP_NOTICES.LOADING)} />
        ) : (
          <Touchable onPress={save} disabled={!choice} style={!choice && styles.disabled}>
            <Text style={typography.strong}>{Strings.ALERT_MESSAGES.DONE}</Text>
          </Touchable>
        )}
      </View>
      <View style={styles.preview}>
        <Avatar address={chosen ?? pictureAddress(avatar_id, 500)} name={name} size={130} />
        {choice && !saving && (
          <Touchable aria-label={texts.CLEAR} onPress={() => setChoice(undefined)} style={styles.clear}>
            <Icon name="close-circle" size={28} color={Colors.GRAY} />
          </Touchable>
        )}
      </View>
      <Text style={[typography.heading, typography.centred]}>{name}</Text>
      <ScrollView
        tabIndex={0}
        contentContainerStyle={styles.choices}
        pointerEvents={saving ? "none" : "auto"}
      >
        <View style={styles.ways}>
          <Way label={texts.CAMERA} icon="camera-outline" onPress={() => pick("camera")} />
          <Way label={texts.GALLERY} icon="images-outline" onPress={() => pick("gallery")} />
        </View>
        {default_avatars.length > 0 && <Text style={typography.strong}>{texts.SELECT_AVATAR}</Text>}
        <View role="radiogroup" aria-label={texts.SELECT_AVATAR} style={styles.avatars}>
          {default_avatars.map((avatar, place) => {
            const isCurrent = !!avatar.url && avatar_id.includes(avatar.url);
            return (
              <Touchable
                key={avatar.url}
                aria-label={Strings.formatString(texts.DEFAULT_AVATAR, { number: place + 1 })}
                role="radio"
                aria-checked={isChosen(avatar) || isCurrent}
                disabled={isCurrent}
                onPress={() => setChoice({ avatar })}
                style={[styles.avatar, (isChosen(avatar) || isCurrent) && styles.marked]}
              >
                <Avatar address={pictureAddress(avatar.url, 500)} size={80} />
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </>
  );
}

interface WayProps {
  label: string;
  icon: "camera-outline" | "images-outline";
  onPress: () => void;
}

const Way = ({ label, icon, onPress }: WayProps) => (
  <Touchable aria-label={label} onPress={onPress} style={styles.way}>
    <Icon name={icon} size={26} color={Colors.BLACK} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: space.m,
  },
  disabled: { opacity: 0.3 },
  preview: { alignSelf: "center", marginVertical: space.s },
  clear: { position: "absolute", top: -8, right: -8, alignItems: "center" },
  choices: { alignItems: "center", gap: space.m, padding: space.m },
  ways: { flexDirection: "row", gap: space.m },
  way: {
    alignItems: "center",
    minWidth: 96,
    borderWidth: 1,
    borderColor: Colors.SEPARATOR_COLOR,
    borderRadius: radius.pill,
  },
  avatars: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: space.s },
  avatar: { padding: 2, borderWidth: 3, borderColor: "transparent", borderRadius: radius.pill },
  marked: { borderColor: Colors.LOGO },
});
