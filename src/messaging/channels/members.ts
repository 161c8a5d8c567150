import type { RootState, Thunk } from "../../core/state";
import type { ChatMessage } from "../records";
import { channelMembers, channelUsers, getChannels } from "./channelDocuments";

// They are many after some years, and hardly ever change.
const millisecondsKept = 300_000;

interface Asked {
  at: number;
  answer: Promise<unknown>;
}
/** When the members were last asked for, by the user's stay in the project. */
const asked = new WeakMap<object, Asked>();
/** People who have written and aren't known as members, or weren't then. */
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

/** For whoever shows the members of a conversation: asks for them where that may bring something new. */
export const learnMembers = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const before = asked.get(getState().stay);
  const isKnown = before && Date.now() - before.at < millisecondsKept && !lacksConversation(getState());
  return isKnown ? before.answer : dispatch(reloadMembers());
};

/** Somebody who has just joined a group writes, and the messages need a name. */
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
