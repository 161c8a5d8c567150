import type { ListView } from "../../core/lists";
import { WhenLoaded } from "../shells/WhenLoaded";

interface NoRowsProps {
  list: Pick<ListView<unknown>, "load" | "failure" | "more" | "isKnown" | "reload">;
  emptyTitle?: string;
  emptyText?: string;
}

/** Replaces the rows of an empty list: loading, offline, failed or empty. */
export const NoRows = ({ list: { load, failure, more, isKnown, reload }, ...empty }: NoRowsProps) => (
  <WhenLoaded
    {...empty}
    ready={false}
    busy={load !== null || (!failure && (more || !isKnown))}
    failed={failure?.words ?? failure !== null}
    onRetry={reload}
  />
);
