import { useCallback, useEffect, useState } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { CheckBox, ConfirmDialog, Form, space, typography, WhenLoaded } from "../components";
import Colors from "../components/Colors";
import { logEventForAnalytics } from "../core/analytics";
import { requestBody } from "../core/http";
import { errorHandler } from "../core/messages";
import { navigationRef, useHeader } from "../core/navigation";
import {
  getProfileDetail,
  getProjectUser,
  getUserDetails,
  ownProfile,
  updateProfileDetail,
  userId,
} from "../core/project";
import { useSingleRun } from "../core/running";
import { type Thunk, useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";

const askForDeletion = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = userId(getState()) ?? "";
  const body = requestBody("users", { deletion_state: "pending" }, id);
  await dispatch(updateProfileDetail({ ...body, id }));
  const { PROFILE_UPDATE_MESSAGE } = Strings.PROFILE_SCREEN;
  dispatch(errorHandler(PROFILE_UPDATE_MESSAGE, Strings.ALERT_MESSAGES.SUCCESS));
  await Promise.allSettled([dispatch(getUserDetails()), dispatch(getProfileDetail())]);
};

const leave = () => navigationRef.navigate("Profile");

/** Sends staff a request to delete the user's account. Read-only once it is sent. */
export function AccountDeletionScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(ownProfile);
  const isPending = profile?.deletion_state === "pending";
  const [isTicked, setIsTicked] = useState(false);
  const [isAsking, setIsAsking] = useState(false);

  const [load, loading] = useSingleRun(async () => {
    await dispatch(getProjectUser());
    await dispatch(getProfileDetail());
  });
  useEffect(() => void load(), [load]);

  const [save, saving] = useSingleRun(async () => {
    if (isTicked && !isPending) await dispatch(askForDeletion());
  });
  const handleSubmit = useCallback(() => {
    logEventForAnalytics("user_profile");
    Keyboard.dismiss();
    save();
  }, [save]);
  useHeader({ handleSubmit, handleBackButtonNavigation: leave });

  const answer = (isSure: boolean) => () => {
    setIsTicked(isSure);
    setIsAsking(false);
  };
  const { DELETE_PROFILE, DELETIONMESSAGE, DELETE_HEADER, POP_UP_MESSAGE, CANCEL, CONFIRM } =
    Strings.PROFILE_SCREEN;
  return (
    <Form fetching={saving}>
      <WhenLoaded ready={!!profile} busy={loading} failed onRetry={load}>
        <View style={styles.page}>
          <Text role="heading" style={typography.heading}>
            {DELETE_PROFILE}
          </Text>
          <CheckBox
            checked={isTicked || isPending}
            disabled={isPending}
            onPress={() => setIsAsking(true)}
            emptyColour={Colors.GRAY}
            {...(isPending && { tickColour: Colors.GRAY })}
            style={styles.statement}
          >
            {DELETIONMESSAGE}
          </CheckBox>
        </View>
      </WhenLoaded>
      <ConfirmDialog
        visible={isAsking}
        title={DELETE_HEADER}
        text={POP_UP_MESSAGE}
        cancelText={CANCEL}
        onCancel={answer(false)}
        confirmText={CONFIRM}
        onConfirm={answer(true)}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  // Not dimmed when disabled, so that it stays readable.
  statement: { alignItems: "flex-start", opacity: 1 },
});
