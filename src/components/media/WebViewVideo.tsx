import {
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import type { WebViewProps } from "react-native-webview";
import { Config } from "../../core/Config";
import { Strings, useLanguage } from "../../core/texts";
import { WebView } from "../../platform/views/WebView";

interface WebViewVideoProps extends Omit<WebViewProps, "source"> {
  /** From `videoFilePage` or `hostedPlayerPage`. Without it, nothing is shown. */
  html?: string | null;
  containerStyles?: StyleProp<ViewStyle>;
  parentViewStyle?: StyleProp<ViewStyle>;
}

/** Plays a video in a web view. */
export function WebViewVideo({
  html,
  containerStyles,
  parentViewStyle = styles.whole,
  ...rest
}: WebViewVideoProps) {
  useLanguage();
  const { width, height } = useWindowDimensions();
  return (
    <View style={parentViewStyle}>
      {html ? (
        <WebView
          scalesPageToFit={Platform.OS === "android" ? false : undefined}
          style={containerStyles ?? { width: width * 0.9, height: height * 0.25 }}
          allowsFullscreenVideo
          javaScriptEnabled
          mediaPlaybackRequiresUserAction={Platform.OS === "ios"}
          domStorageEnabled
          aria-label={Strings.APP_NOTICES.SPOKEN.VIDEO}
          {...rest}
          // Video sites refuse to play in pages without an origin.
          source={{ html, baseUrl: Config.WEB_CLIENT_URL }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
