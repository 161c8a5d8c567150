import { Platform, Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { chooseFrom, inFront, radius, space, typography, useKeptClear } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { person } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { EndButton, MicrophoneButton, RoundButton } from "./controls";
import { otherPicture, type ShownCall } from "./shownCall";
import { useControls } from "./useControls";
import { statusWords } from "./words";

export function FullCall(props: ShownCall) {
  const { call, view, channel, provider } = props;
  const { isControlled, onTap } = useControls(view);
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const words = statusWords(view, channel);
  const keepsOwn = Platform.OS === "ios" && provider === "twilio";
  return (
    <View style={styles.whole} {...inFront} aria-label={Strings.SCHEDULE_SCREEN.VIDEO_CALL}>
      <Pressable accessible={false} tabIndex={-1} style={styles.whole} onPress={onTap}>
        {otherPicture(props)}
        <View
          style={[styles.words, { paddingTop: insets.top + space.l }, width > height && styles.besideOwn]}
          aria-live="polite"
        >
          {words !== "" && (
            <>
              <Picture of={Images.ANONYMOUS_USER} style={styles.anonymous} />
              <Text role="heading" style={[typography.title, typography.centred]}>
                {words}
              </Text>
            </>
          )}
        </View>
      </Pressable>
      <View style={[styles.foot, { paddingBottom: insets.bottom + space.l }]} pointerEvents="box-none">
        {(isControlled || keepsOwn) && <OwnTile call={call} view={view} />}
        {isControlled && <Controls {...props} />}
      </View>
    </View>
  );
}

function Controls({ call, view, provider, onMinimise }: ShownCall) {
  const { width } = useWindowDimensions();
  const { HIDE_CAMERA, SHOW_CAMERA, MINIMISE, SWITCH_CAMERA } = Strings.CALL_NOTICES.SPOKEN;
  const size = Math.min(60, (width - 6 * space.s) / 5);
  const isJoined = view.stage === "joined";
  const own = { call, view, size };
  async function offerMore() {
    const { MORE_OPTIONS } = Strings.APP_NOTICES.SPOKEN;
    const options = [SWITCH_CAMERA, Strings.MESSAGE_SCREEN.CANCEL];
    if ((await chooseFrom({ title: MORE_OPTIONS, options, cancelButtonIndex: 1 })) === 0) call.switchCamera();
  }
  return (
    <View ref={useKeptClear()} style={styles.bar}>
      <MicrophoneButton {...own} />
      <RoundButton
        label={view.camera ? HIDE_CAMERA : SHOW_CAMERA}
        icon={view.camera ? "video" : "video-off"}
        size={size}
        disabled={!isJoined}
        onPress={call.toggleCamera}
      />
      <EndButton {...own} />
      <RoundButton
        label={MINIMISE}
        icon="arrow-collapse"
        size={size}
        disabled={provider === "twilio" && !isJoined}
        onPress={onMinimise}
      />
      {provider === "Zoom" ? (
        <RoundButton
          label={Strings.APP_NOTICES.SPOKEN.MORE_OPTIONS}
          icon="dots-vertical"
          size={size}
          onPress={offerMore}
        />
      ) : (
        <RoundButton
          label={SWITCH_CAMERA}
          icon="rotate-3d-variant"
          size={size}
          disabled={!isJoined}
          onPress={call.switchCamera}
        />
      )}
    </View>
  );
}

/** The user's own video, or their picture while the camera is off. */
function OwnTile({ call, view }: Pick<ShownCall, "call" | "view">) {
  const { width, height } = useWindowDimensions();
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name);
  const tile = [styles.own, { width: Math.min(width * 0.32, height * 0.32, 160) }];
  if (view.camera) return call.service.ownPicture(tile);
  return (
    <View style={[tile, styles.ownName]}>
      <Picture of={Images.ANONYMOUS_USER} style={styles.ownAnonymous} />
      <Text numberOfLines={1} style={typography.strong}>
        {firstName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE },
  // Above the user's own video, which covers the lower half.
  words: { height: "55%", alignItems: "center", justifyContent: "center", gap: space.m, padding: space.l },
  besideOwn: { paddingHorizontal: 140 },
  anonymous: { width: 144, maxHeight: "60%", aspectRatio: 1 },
  foot: { position: "absolute", left: 0, right: 0, bottom: 0, gap: space.m },
  own: {
    alignSelf: "flex-end",
    aspectRatio: 9 / 14,
    marginRight: space.m,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: Colors.LIGHT_GRAY,
    backgroundColor: Colors.WHITE,
    overflow: "hidden",
  },
  ownName: { alignItems: "center", justifyContent: "center", gap: space.s, padding: space.s },
  ownAnonymous: { width: "60%", aspectRatio: 1 },
  bar: {
    flexDirection: "row",
    justifyContent: "space-evenly",
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    borderRadius: radius.l,
  },
});
