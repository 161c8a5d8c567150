import { HostedVideo, MaybeHtml, playerAddress } from "../../components";
import Images from "../../components/Images";
import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import type { EventAndStory } from "../records";
import { LandingPageCard } from "./LandingPageCard";

/** A video story from a member of the project. */
export function StoryCard({ story }: { story: Partial<EventAndStory> }) {
  const { story_title: title = "", story_introduction, story_description, video_id, video_type } = story;
  const address = video_id ? playerAddress(video_id, video_type) : undefined;
  const watch = () =>
    navigationRef.navigate("VideoModal", { videoUrl: address, type: video_type, isNotYoutubeVideo: false });
  return (
    <LandingPageCard
      icon={Images.PLAY_ICON}
      title={title}
      subtitle={story_introduction}
      footer={Strings.formatString(Strings.CONNECTION_FEED.WATCH, { title })}
      onPress={address ? watch : undefined}
    >
      {address && <HostedVideo address={address} label={title} share={0.8} />}
      {story_description ? <MaybeHtml text={story_description} numberOfLines={3} /> : null}
    </LandingPageCard>
  );
}
