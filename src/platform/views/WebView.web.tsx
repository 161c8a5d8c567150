import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import type { WebViewNavigation, WebViewProps } from "react-native-webview";
import type { PageHandle } from "./WebView";

interface FrameProps extends WebViewProps {
  ref?: Ref<Pick<PageHandle, "reload">>;
}

/** Message from a page that was made for the app, with its current address and title. */
type Report = { address?: unknown; title?: string };

/** A web page inside the app, as an iframe. Ignores the user agent and autoplay props of phones. */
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

  // Browsers hide the URL of a cross-origin iframe, so pages made for the app report theirs.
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
  // If loading fails, the iframe shows the browser's error page, whose origin is opaque.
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
