/*
 * Shows the image and video screens inside the gallery without navigating to them. Each is wrapped
 * in its own route context, which supplies the params a navigator would normally provide. Images
 * and videos each appear twice, with different addresses.
 */
import { NavigationRouteContext } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { pictureAddress } from "../../core/device";
import { ImageModal, type ImageModalParams } from "../media/ImageModal";
import { VideoModal, type VideoModalParams } from "../media/VideoModal";
import { space } from "../spacing";

/**
 * Provides the route that useRoute reads from context. One provider for each screen lets several
 * sets of params exist side by side; key and name are only there to complete the route object.
 */
const Opened = ({
  params,
  children,
}: {
  params: ImageModalParams | VideoModalParams;
  children: ReactNode;
}) => (
  <NavigationRouteContext value={{ key: "gallery", name: "gallery", params }}>
    <View style={styles.screen}>{children}</View>
  </NavigationRouteContext>
);

/**
 * A function, so the address is worked out at render time and not on import. The fallback keeps
 * image a string when there is no address.
 */
const picture = () => pictureAddress("tavora-assets/upload/logo-bryn.png") ?? "";
/**
 * Spread into both video samples, which then differ only in videoUrl.
 */
const video = { type: "video/mp4", isNotYoutubeVideo: true };

export const FullScreenSection = () => (
  <>
    <Opened params={{ image: picture(), newImage: "" }}>
      <ImageModal />
    </Opened>
    <Opened params={{ image: "http://example.org/a.png", newImage: "" }}>
      <ImageModal />
    </Opened>
    <Opened params={{ ...video, videoUrl: "https://example.org/a.mp4" }}>
      <VideoModal />
    </Opened>
    <Opened params={{ ...video, videoUrl: "http://example.org/a.mp4" }}>
      <VideoModal />
    </Opened>
  </>
);

const styles = StyleSheet.create({
  screen: { alignSelf: "stretch", height: 300, marginHorizontal: space.m },
});
