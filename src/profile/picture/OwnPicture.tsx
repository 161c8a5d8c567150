import { memo, useState } from "react";
import { pickFile } from "../../components";
import { isMentee } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { useLanguage } from "../../core/texts";
import { PicturePickerSheet } from "./PicturePickerSheet";
import { ProfileImage } from "./ProfileImage";
import { saveOwnPicture } from "./savePicture";

/**
 * The user's picture, with a button to change it. Mentees upload their own; all others can also choose a default
 * avatar.
 */
export const OwnPicture = memo(function OwnPicture({ name }: { name: string }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const mentee = useAppSelector(isMentee);
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const [sending, setSending] = useState<string>();
  const change = async () => {
    if (!mentee) return setIsSheetVisible(true);
    const file = await dispatch(pickFile("pictures", { square: true }));
    if (!file) return;
    setSending(file.url);
    // The error was already shown, and the saved picture is displayed again.
    await dispatch(saveOwnPicture(file)).catch(() => undefined);
    setSending(undefined);
  };
  return (
    <>
      <ProfileImage name={name} sending={sending} onChange={change} />
      <PicturePickerSheet visible={isSheetVisible} onClose={() => setIsSheetVisible(false)} name={name} />
    </>
  );
});
