import { Platform, StyleSheet, useWindowDimensions, View } from "react-native";
import { useParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { hostedPlayerPage, videoFilePage } from "./pages";
import { Refusal } from "./Refusal";
import { WebViewVideo } from "./WebViewVideo";

export interface VideoModalParams {
  videoUrl: string;
  /** Content type of the video file. */
  type: string;
  /** True for video files, false for pages of a hosted player. */
  isNotYoutubeVideo: boolean;
}

// Video sites give phones a smaller player or none.
const desktopBrowser =
  "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36";

/** A video on the full screen. */
export function VideoModal() {
  useLanguage();
  const { width, height } = useWindowDimensions();
  const { videoUrl = "", type, isNotYoutubeVideo } = useParams<"VideoModal">();
  const page = isNotYoutubeVideo
    ? videoFilePage(videoUrl, type, { startsItself: true })
    : hostedPlayerPage(videoUrl);
  if (!page) return <Refusal>{Strings.APP_NOTICES.PAGE_NOT_SHOWN}</Refusal>;
  const size = { width: width * 0.99, height: height * 0.3 };
  return (
    <View style={styles.screen}>
      <View aria-label="Youtube video" style={!isNotYoutubeVideo && styles.hosted}>
        <WebViewVideo
          html={page}
          parentViewStyle={size}
          containerStyles={[styles.player, size]}
          userAgent={isNotYoutubeVideo ? undefined : desktopBrowser}
          aria-label="Youtube video"
          mediaPlaybackRequiresUserAction={Platform.OS === "ios"}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: Colors.HEADER_COLOUR },
  hosted: { paddingTop: "30%" },
  player: { backgroundColor: Colors.HEADER_COLOUR },
});
