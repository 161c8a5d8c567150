// The UI kit's gallery, with components of features in states that are hard to reach in the app.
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
