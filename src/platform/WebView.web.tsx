import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import type { WebViewNavigation, WebViewProps } from "react-native-webview";

/** A web page inside the app: a frame, which takes no user agent and asks nobody before it plays. */
export function WebView({ source, style, onNavigationStateChange, ...rest }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(onNavigationStateChange);
  useEffect(() => {
    latest.current = onNavigationStateChange;
  });

  // A browser hides where a framed page has gone; pages made for the app tell it themselves.
  useEffect(() => {
    const report = ({ source: sender, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || typeof data?.address !== "string") return;
      latest.current?.({ url: data.address } as WebViewNavigation);
    };
    window.addEventListener("message", report);
    return () => window.removeEventListener("message", report);
  }, []);

  const page = source && ("html" in source ? { srcDoc: source.html } : { src: source.uri });
  const { width, height, flex, backgroundColor } = StyleSheet.flatten(style) ?? {};
  const size = { width, height, flex, backgroundColor, border: "none" } as React.CSSProperties;
  return <iframe ref={frame} {...page} title={rest["aria-label"] ?? ""} allowFullScreen style={size} />;
}
