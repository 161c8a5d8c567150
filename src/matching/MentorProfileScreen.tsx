import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Avatar, Container, RetryLine, ScrollPage, space, typography, WhenLoaded } from "../components";
import Colors from "../components/Colors";
import { getProfileDetail } from "../core/project";
import { useSingleRun } from "../core/running";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { getChannels, mentorIn, mentoringChannelId } from "../messaging/data";
import { mentorBiography, mentorProfile } from "./ownMentor";

/** The profile of a mentee's own mentor. Offline it shows the cached one. */
export function MentorProfileScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const mentor = useAppSelector((state) => mentorIn(state, mentoringChannelId(state)));
  const biography = useAppSelector(mentorBiography);
  const [failed, setFailed] = useState(false);
  const load = () =>
    dispatch(getChannels())
      .then(() => dispatch(mentorProfile()))
      .then(
        () => setFailed(false),
        () => setFailed(true),
      );
  const [reload, loading] = useSingleRun(load);
  useEffect(() => {
    dispatch(getProfileDetail());
    reload();
  }, [dispatch, reload]);

  const { PROFILE_PICTURE, BIOGRAPHY } = Strings.MENTOR_PROFILE_SCREEN;
  return (
    <Container>
      <WhenLoaded ready={mentor !== undefined} busy={loading} failed={failed} onRetry={reload}>
        <ScrollPage onReload={load}>
          <View style={styles.section}>
            <Text role="heading" style={typography.heading}>
              {PROFILE_PICTURE}
            </Text>
            <Avatar id={mentor?.avatar_id} name={mentor?.display_name} size={140} style={styles.picture} />
          </View>
          <View style={[styles.section, styles.ruled]}>
            <Text role="heading" style={typography.heading}>
              {BIOGRAPHY}
            </Text>
            {failed && !biography ? (
              <RetryLine onPress={reload} />
            ) : (
              <Text style={typography.body}>{biography}</Text>
            )}
          </View>
        </ScrollPage>
      </WhenLoaded>
    </Container>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.m },
  ruled: {
    paddingTop: space.l,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
  },
  picture: { alignSelf: "center" },
});
