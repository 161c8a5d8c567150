import { StyleSheet } from "react-native";
import { useColumnWidth } from "../columnWidth";
import { radius } from "../spacing";
import { hostedPlayerPage } from "./pages";
import { WebViewVideo } from "./WebViewVideo";

interface HostedVideoProps {
  /** As `playerAddress` gives it. */
  address: string;
  /** What a screen reader calls it. */
  label?: string;
  /** Of the window's width. */
  share?: number;
}

/** The player of a video site inside a page. */
export function HostedVideo({ address, label, share = 0.9 }: HostedVideoProps) {
  const width = useColumnWidth(share);
  return (
    <WebViewVideo
      html={hostedPlayerPage(address, "100%")}
      parentViewStyle={styles.frame}
      containerStyles={{ width, height: (width * 9) / 16 }}
      aria-label={label}
    />
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: "center", borderRadius: radius.m, overflow: "hidden" },
});
