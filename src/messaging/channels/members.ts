import type { RootState, Thunk } from "../../core/state";
import type { ChatMessage } from "../records";
import { channelMembers, channelUsers, getChannels } from "./channelDocuments";

// Cache: the member list can be large and hardly ever changes.
const millisecondsKept = 300_000;

interface Asked {
  at: number;
  answer: Promise<unknown>;
}
/** The last request for the members. Keyed by `stay`, so a sign-out or a switch of projects starts afresh. */
const asked = new WeakMap<object, Asked>();
/** Authors that were missing from the member list. Each causes only one reload. */
const strangers = new WeakMap<object, Set<number>>();

function lacksConversation(state: RootState): boolean {
  const known = new Set(state.getchannels.channelsPayload?.data?.map(({ id }) => Number(id)));
  return (
    channelUsers(state)?.data?.some(({ attributes }) => !known.has(Number(attributes?.channel_id))) ?? false
  );
}

export const reloadMembers = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const { stay } = getState();
  const answer = dispatch(getChannels());
  asked.set(stay, { at: Date.now(), answer });
  answer.catch(() => asked.delete(stay));
  return answer;
};

/** Loads the members, unless the cached list is fresh and covers all of the user's conversations. */
export const learnMembers = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const before = asked.get(getState().stay);
  const isKnown = before && Date.now() - before.at < millisecondsKept && !lacksConversation(getState());
  return isKnown ? before.answer : dispatch(reloadMembers());
};

/** Reloads the members when a message comes from an unknown author, for example someone who has just joined a group. */
export const meetAuthors =
  (messages: readonly ChatMessage[]): Thunk =>
  (dispatch, getState) => {
    const { stay, getchannels } = getState();
    if (getchannels.fetching) return;
    const known = new Set(channelMembers(getState()).map(({ attributes }) => attributes?.user_id));
    const met = strangers.get(stay) ?? new Set();
    const isNew = ({ user_id, automated }: ChatMessage) =>
      !automated && !known.has(user_id) && !met.has(user_id);
    const newcomers = messages.filter(isNew);
    if (newcomers.length === 0) return;
    strangers.set(stay, new Set([...met, ...newcomers.map(({ user_id }) => user_id)]));
    dispatch(reloadMembers());
  };
