import { StyleSheet } from "react-native";
import type { WebViewProps } from "react-native-webview";

/** A web page inside the app: a frame, which takes no user agent and asks nobody before it plays. */
export function WebView({ source, style, ...rest }: WebViewProps) {
  const page = source && ("html" in source ? { srcDoc: source.html } : { src: source.uri });
  const { width, height, flex, backgroundColor } = StyleSheet.flatten(style) ?? {};
  const size = { width, height, flex, backgroundColor, border: "none" } as React.CSSProperties;
  return <iframe {...page} title={rest["aria-label"] ?? ""} allowFullScreen style={size} />;
}
