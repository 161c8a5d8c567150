import { type Ref, useImperativeHandle, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { PaginationSpinner, space, Touchable, typography } from "../../../components";
import { isOnline } from "../../../core/connectivity";
import { useNextPage } from "../../../core/paging";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { loadOlderMessages } from "../../conversation/history";
import { MentorCard, meetsMentor } from "../notices/MentorCard";

/** Lets the list ask for a further page. */
export interface OlderMessages {
  load(): void;
}

interface BeginningProps {
  ref: Ref<OlderMessages>;
  /** The first message of all is there. */
  isComplete: boolean;
}

/** Stands above the oldest known message. While it loads, the messages below are not drawn again. */
export function Beginning({ ref, isComplete }: BeginningProps) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const hasMentorCard = useAppSelector(meetsMentor);
  const [failed, setFailed] = useState(false);
  const { loading, listProps } = useNextPage({
    more: online && !isComplete,
    load: async () => setFailed((await dispatch(loadOlderMessages())) === "unanswered"),
  });
  // After a failure the user decides when to try again.
  useImperativeHandle(ref, () => ({ load: () => void (failed || listProps.onEndReached()) }));
  return (
    <View>
      {isComplete && hasMentorCard && <MentorCard />}
      <PaginationSpinner animating={loading} />
      {failed && !loading && (
        <Touchable onPress={listProps.onEndReached} style={styles.missing}>
          <Text style={[typography.small, typography.centred]}>
            {Strings.APP_NOTICES.OLDER_MESSAGES_NOT_LOADED}
          </Text>
          <Text style={[typography.strong, typography.centred]}>{Strings.RETRY}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ missing: { padding: space.m } });
