import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import type { WebViewNavigation, WebViewProps } from "react-native-webview";
import type { PageHandle } from "./WebView";

interface FrameProps extends WebViewProps {
  ref?: Ref<Pick<PageHandle, "reload">>;
}

/** What a page made for the app tells of itself. */
type Report = { address?: unknown; title?: string };

/** A web page inside the app: a frame, which takes no user agent and asks nobody before it plays. */
export function WebView({
  ref,
  source,
  style,
  onNavigationStateChange,
  onLoad,
  onError,
  ...rest
}: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loads, setLoads] = useState(0);
  useImperativeHandle(ref, () => ({ reload: () => setLoads((count) => count + 1) }), []);
  const latest = useRef(onNavigationStateChange);
  useEffect(() => {
    latest.current = onNavigationStateChange;
  });

  // A browser hides where a framed page has gone; pages made for the app tell it themselves.
  useEffect(() => {
    let first: string | undefined;
    const report = ({ source: sender, data }: MessageEvent<Report | null>) => {
      const url = data?.address;
      if (sender !== frame.current?.contentWindow || typeof url !== "string") return;
      first ??= url;
      latest.current?.({ url, title: data?.title ?? "", canGoBack: url !== first } as WebViewNavigation);
    };
    window.addEventListener("message", report);
    return () => window.removeEventListener("message", report);
  }, []);

  const page = source && ("html" in source ? { srcDoc: source.html } : { src: source.uri });
  // The browser's own page for a failed load belongs to nobody, not even to the site that was asked.
  const hasFailed = () =>
    !!page?.src &&
    new URL(page.src, location.href).origin === location.origin &&
    !frame.current?.contentDocument;
  const { width, height, flex, backgroundColor } = StyleSheet.flatten(style) ?? {};
  const size = { width, height, flex, backgroundColor, border: "none" } as React.CSSProperties;
  return (
    <iframe
      key={loads}
      ref={frame}
      {...page}
      title={rest["aria-label"] ?? ""}
      allowFullScreen
      onLoad={() => (hasFailed() ? onError : onLoad)?.({} as never)}
      style={size}
    />
  );
}
