import type { Ref } from "react";
import { WebView as LibraryView, type WebViewProps } from "react-native-webview";

/** Methods of a web view's ref. */
export type PageHandle = LibraryView<object>;

/**
 * A web page inside the app. Pages can't use the camera and microphone permissions that the user has granted for calls,
 * unless allowed by a prop. On Android, `WebPagesPackage.kt` enforces this.
 */
export const WebView = (props: WebViewProps & { ref?: Ref<PageHandle> }) => (
  <LibraryView mediaCapturePermissionGrantType="deny" {...props} />
);
