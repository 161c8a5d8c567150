import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewProps } from "react-native-webview";
import { isShowable, showableOrigins } from "../../core/showable";
import { Strings, useLanguage } from "../../core/texts";
import { type PageHandle, WebView } from "../../platform/views/WebView";
import Colors from "../Colors";
import { Behind } from "../shells/Behind";
import { FailedView } from "../shells/StateView";
import { WhenLoaded } from "../shells/WhenLoaded";

/** Where a page stands. On its way to the next one it may still have the title of the last. */
interface Visit {
  url: string;
  title: string;
  /** It has left the page that it began with. */
  canGoBack: boolean;
}

interface WebPageProps
  extends Pick<WebViewProps, "userAgent" | "bounces" | "mediaCapturePermissionGrantType"> {
  /** Encrypted, or of the app's own service; any other is refused. */
  address: string;
  /** What a screen reader calls the page. */
  label: string;
  /** Whether the page has served its purpose: a form was sent, a test passed. */
  isFinished?: (visit: Visit) => boolean;
  /** Called once, however often the page reports the same. */
  onFinished?: (visit: Visit) => void;
  /** Some hosted forms need the cookies of the sites that they are made of. */
  cookies?: "own site" | "all sites";
}

/** A web page inside the app. Each visit begins without cookies of an earlier one. */
export function WebPage(props: WebPageProps) {
  useLanguage();
  if (!isShowable(props.address)) return <FailedView text={Strings.APP_NOTICES.PAGE_NOT_SHOWN} />;
  return <Page key={props.address} {...props} />;
}

function Page({ address, label, isFinished, onFinished, cookies, bounces = false, ...rest }: WebPageProps) {
  const view = useRef<PageHandle>(null);
  const finished = useRef(false);
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  const fail = () => setState("failed");

  const follow = (visit: Visit) => {
    if (finished.current || !isFinished?.(visit)) return;
    finished.current = true;
    onFinished?.(visit);
  };
  const retry = () => {
    setState("loading");
    view.current?.reload();
  };

  return (
    <View style={styles.whole}>
      <Behind covered={state !== "shown"}>
        <WebView
          ref={view}
          source={{ uri: address }}
          originWhitelist={showableOrigins()}
          aria-label={label}
          style={styles.whole}
          onNavigationStateChange={follow}
          // Android reports a failed page as loaded as well, either before or after.
          onLoad={() => setState((now) => (now === "failed" ? now : "shown"))}
          onError={fail}
          onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && fail()}
          renderError={() => <View />}
          incognito
          thirdPartyCookiesEnabled={cookies === "all sites"}
          javaScriptEnabled
          allowsInlineMediaPlayback
          bounces={bounces}
          {...rest}
        />
      </Behind>
      {state !== "shown" && (
        <View style={styles.cover} accessibilityViewIsModal>
          <WhenLoaded
            ready={false}
            busy={state === "loading"}
            failed={Strings.NETWORK_ERROR}
            onRetry={retry}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE },
});
