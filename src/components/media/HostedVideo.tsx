import { StyleSheet } from "react-native";
import { useColumnWidth } from "../columnWidth";
import { radius } from "../spacing";
import { hostedPlayerPage } from "./pages";
import { WebViewVideo } from "./WebViewVideo";

interface HostedVideoProps {
  /** From `playerAddress`. */
  address: string;
  /** For screen readers. */
  label?: string;
  /** Fraction of the window's width. */
  share?: number;
}

/** Embeds the player of a video site. */
export function HostedVideo({ address, label, share = 0.9 }: HostedVideoProps) {
  const width = useColumnWidth(share);
  // The frame needs the size too: on phones a web view ignores its height and fills the room around it.
  const size = { width, height: (width * 9) / 16 };
  return (
    <WebViewVideo
      html={hostedPlayerPage(address, "100%")}
      parentViewStyle={[styles.frame, size]}
      containerStyles={size}
      aria-label={label}
    />
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: "center", borderRadius: radius.m, overflow: "hidden" },
});
