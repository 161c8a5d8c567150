import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewProps } from "react-native-webview";
import { isShowable, showableOrigins } from "../../core/showable";
import { Strings, useLanguage } from "../../core/texts";
import { type PageHandle, WebView } from "../../platform/views/WebView";
import Colors from "../Colors";
import { Behind } from "../shells/Behind";
import { PaginationSpinner } from "../shells/Spinner";
import { FailedView } from "../shells/StateView";
import { WhenLoaded } from "../shells/WhenLoaded";
import { space } from "../spacing";

/** State of the navigation. During a page change `title` may still be the previous one. */
interface Visit {
  url: string;
  title: string;
  /** True once the user has left the first page. */
  canGoBack: boolean;
}

interface WebPageProps
  extends Pick<WebViewProps, "userAgent" | "bounces" | "mediaCapturePermissionGrantType"> {
  /** Must use HTTPS or belong to the app's own service. Others are refused. */
  address: string;
  /** For screen readers. */
  label: string;
  /** Detects that the task is done, for example a form was submitted or a test passed. */
  isFinished?: (visit: Visit) => boolean;
  /** Called only once, even if the page reports the same state again. */
  onFinished?: (visit: Visit) => void;
  /**
   * Called before a failed page is loaded again. Resolves to false if the task was done all the same, and only the
   * response got lost.
   */
  isStillNeeded?: () => Promise<boolean>;
  /** Some embedded forms need third-party cookies. */
  cookies?: "own site" | "all sites";
}

/** A web page inside the app. Incognito: no cookies of earlier visits. */
export function WebPage(props: WebPageProps) {
  useLanguage();
  if (!isShowable(props.address)) return <FailedView text={Strings.APP_NOTICES.PAGE_NOT_SHOWN} />;
  return <Page key={props.address} {...props} />;
}

/**
 * In milliseconds. After this the page can be used while it still loads: a single font or tracking pixel without a
 * response would otherwise keep it covered.
 */
const longestCover = 5_000;

function Page({
  address,
  label,
  isFinished,
  onFinished,
  isStillNeeded,
  cookies,
  bounces = false,
  ...rest
}: WebPageProps) {
  const view = useRef<PageHandle>(null);
  const finished = useRef(false);
  const [state, setState] = useState<"loading" | "slow" | "shown" | "failed" | "ended">("loading");
  const fail = () => setState("failed");
  // A phone that runs out of memory ends the page's process, often in the background. That leaves a blank view, which
  // Android forbids to use again.
  const end = () => setState("ended");
  useEffect(() => {
    if (state !== "loading") return;
    const timer = setTimeout(() => setState("slow"), longestCover);
    return () => clearTimeout(timer);
  }, [state]);
  const isCovered = state !== "slow" && state !== "shown";

  const follow = (visit: Visit) => {
    if (finished.current || !isFinished?.(visit)) return;
    finished.current = true;
    onFinished?.(visit);
  };
  const retry = async () => {
    const failed = view.current;
    // After the end of its process, this mounts and loads a new page.
    setState("loading");
    if (!isStillNeeded || (await isStillNeeded())) failed?.reload();
  };

  return (
    <View style={styles.whole}>
      <Behind covered={isCovered}>
        {state !== "ended" && (
          <WebView
            ref={view}
            source={{ uri: address }}
            originWhitelist={showableOrigins()}
            aria-label={label}
            style={styles.whole}
            onNavigationStateChange={follow}
            // Android fires `onLoad` for failed pages too, before or after the error.
            onLoad={() => setState((now) => (now === "failed" ? now : "shown"))}
            onError={fail}
            onContentProcessDidTerminate={end}
            onRenderProcessGone={end}
            onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && fail()}
            renderError={() => <View />}
            incognito
            thirdPartyCookiesEnabled={cookies === "all sites"}
            javaScriptEnabled
            allowsInlineMediaPlayback
            bounces={bounces}
            {...rest}
          />
        )}
      </Behind>
      {state === "slow" && (
        <View style={styles.above}>
          <PaginationSpinner animating />
        </View>
      )}
      {isCovered && (
        <View style={styles.cover} accessibilityViewIsModal>
          <WhenLoaded
            ready={false}
            busy={state === "loading"}
            failed={state === "ended" || Strings.NETWORK_ERROR}
            onRetry={retry}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  above: { position: "absolute", top: space.m, right: 0, left: 0, pointerEvents: "none" },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE },
});
