/*
 * Draws a certificate in one of four states: placeholder, retry line, nothing, or the picture with
 * its download button. The states are tested in that order, so a running load hides an earlier
 * failure as well as a picture. The picture and the download work from the same base64 string.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  Icon,
  Placeholder,
  Placeholders,
  RetryLine,
  radius,
  space,
  Touchable,
  touchSize,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import { handleDownload } from "../../core/device";
import { useSingleRun } from "../../core/running";
import { Strings } from "../../core/texts";
import type { Certificate } from "../../goals/data";

/**
 * The certificate with a download button. Keeps its space while loading and after a failure, to avoid a layout shift.
 */
export function CertificateBlock({ certificate }: { certificate: Certificate }) {
  const { image, isLoading, failed, retry } = certificate;
  // Has to stand above the early returns, because React needs the same hooks in the same order at
  // each render.
  const [download] = useSingleRun(() => handleDownload(image));
  const { CERTIFICATE, DOWNLOAD_CERTIFICATE } = Strings.DASHBOARDS;
  if (isLoading) {
    return (
      <Placeholders>
        <Vacant>
          <Placeholder height={300} />
        </Vacant>
      </Placeholders>
    );
  }
  if (failed) {
    return (
      <Vacant>
        <RetryLine text={Strings.FAREWELL.NO_CERTIFICATE} onPress={retry} inset />
      </Vacant>
    );
  }
  // Neither loading nor failed, yet no picture: the block vanishes and keeps no space.
  if (!image) return null;
  return (
    <View>
      <Picture of={`data:image/png;base64,${image}`} label={CERTIFICATE} style={styles.frame} />
      <Touchable onPress={() => download()} style={styles.download}>
        <Text style={typography.strong}>{DOWNLOAD_CERTIFICATE}</Text>
        <Icon name="chevron-forward" size={20} color={Colors.BLACK} />
      </Touchable>
    </View>
  );
}

/** Placeholder with the height of the certificate and its button. */
const Vacant = ({ children }: { children: ReactNode }) => (
  <View style={styles.vacant}>
    <View style={[styles.frame, styles.middle]}>{children}</View>
  </View>
);

/**
 * `frame` sets the same shape for the picture and for `Vacant`. At a width of 320 it is 320 * 11.4
 * / 16 = 228 high, and `overflow` clips the placeholder of 300 to that.
 */
const styles = StyleSheet.create({
  frame: {
    width: "100%",
    aspectRatio: 16 / 11.4,
    borderWidth: 1,
    borderColor: Colors.DASHBOARD_BTN,
    borderRadius: radius.m,
    overflow: "hidden",
  },
  middle: { justifyContent: "center" },
  vacant: { alignSelf: "stretch", paddingBottom: touchSize },
  download: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", gap: space.xs },
});
