import type { ListView } from "../../core/lists";
import { WhenLoaded } from "../shells/WhenLoaded";

interface NoRowsProps {
  list: Pick<ListView<unknown>, "load" | "failure" | "more" | "isKnown" | "reload">;
  emptyTitle?: string;
  emptyText?: string;
}

/** Stands in the place of a list's rows and says why there are none. */
export const NoRows = ({ list: { load, failure, more, isKnown, reload }, ...empty }: NoRowsProps) => (
  <WhenLoaded
    {...empty}
    ready={false}
    busy={load !== null || (!failure && (more || !isKnown))}
    failed={failure?.words ?? failure !== null}
    onRetry={reload}
  />
);
