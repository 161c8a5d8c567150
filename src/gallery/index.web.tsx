// The kit's gallery, with those pieces of features whose rare states nobody comes across in the app.
import KitGallery from "../components/gallery";
import { BadgesSection } from "./BadgesSection";
import { StreakSection } from "./StreakSection";

const Gallery = ({ section }: { section?: string }) => (
  <KitGallery
    section={section}
    more={[
      { name: "streaks", Show: StreakSection },
      { name: "badges", Show: BadgesSection },
    ]}
  />
);
export default Gallery;
