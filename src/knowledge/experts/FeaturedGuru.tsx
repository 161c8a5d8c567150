import { FlatList } from "react-native";
import { EmptyView, ListRow } from "../../components";
import type { ListDocument } from "../../core/http";
import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import type { ExpertSettings } from "../records";
import { ExpertPicture } from "./ExpertPicture";
import { expertWord, listedExperts } from "./expertSettings";

interface FeaturedGuruProps {
  settings: ListDocument<ExpertSettings> | null;
  /** The project's word for an expert, for the next page. */
  expertTitle: string;
}

/** All experts of the project, including inactive ones. */
export function FeaturedGuru({ settings, expertTitle }: FeaturedGuruProps) {
  const { NO_FEATURED, AVAILABLE, GRADUATE } = Strings.ASK_THE_GURU_SCREEN;
  return (
    <FlatList
      data={listedExperts(settings)}
      tabIndex={0}
      contentContainerStyle={{ flexGrow: 1 }}
      ListEmptyComponent={
        <EmptyView text={`${NO_FEATURED} ${expertWord(settings) || GRADUATE} ${AVAILABLE}`} />
      }
      renderItem={({ item }) => (
        <ListRow
          picture={<ExpertPicture id={item.attributes?.image_id} size={48} />}
          title={item.attributes?.name}
          text={item.attributes?.title}
          onPress={() => navigationRef.navigate("ExpertDetailsScreen", { item, expertTitle })}
        />
      )}
    />
  );
}
