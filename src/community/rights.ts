import { guarded, isCoordinator, isSuperAdmin, person } from "../core/project";
import type { RootState, Thunk } from "../core/state";
import type { Post, Thread, Topic } from "./records";

export const isStaff = (state: RootState) => isSuperAdmin(state) || isCoordinator(state);

/** The user as author, in the format of the server's records. */
export const author = (state: RootState) => {
  const { first_name, last_name } = person(state)?.attributes ?? {};
  return { first_name, last_name };
};

type Rule = (...given: never[]) => boolean | undefined;
/**
 * Archived members, and members of an archived project, see the button, but pressing it explains why they can't take
 * part.
 */
const activeMembers = <Offered extends Rule>(offered: Offered) => ({ offered, activeOnly: true });
const allMembers = <Offered extends Rule>(offered: Offered) => ({ offered, activeOnly: false });

const everywhere = () => true;
const toStaff = (isStaff: boolean) => isStaff;
const toEditors = ({ can_edit }: Partial<Topic | Thread | Post>) => can_edit;
const toKeepers = ({ can_edit, can_archive }: Partial<Thread>) => can_edit && can_archive;
const inActive = ({ is_archived }: Partial<Thread>) => !is_archived;
const inActiveOrToArchivists = (thread: Partial<Thread>) => inActive(thread) || thread.can_archive;

/** Who may do what. Actions that aren't listed, such as opening topics and threads, are allowed for everybody. */
export const rights = {
  searchThreads: activeMembers(everywhere),
  searchInTopic: allMembers(everywhere),
  searchInThread: allMembers(everywhere),

  addTopic: activeMembers(toStaff),
  editTopic: activeMembers(toEditors),

  addThread: activeMembers(everywhere),
  renameThread: activeMembers(toEditors),
  /** In the search results of a topic. */
  renameFoundThread: allMembers(toEditors),
  renameOpenThread: allMembers(toKeepers),
  archiveOpenThread: allMembers(toKeepers),
  likeThread: activeMembers(inActive),
  likeOpenThread: activeMembers(inActiveOrToArchivists),
  followOpenThread: activeMembers(inActiveOrToArchivists),

  addPost: activeMembers(inActive),
  addPostToOpenThread: activeMembers(
    (thread: Partial<Thread>, isStaff: boolean) => inActive(thread) || isStaff,
  ),
  /** Includes its picture and later edits. */
  sendPost: activeMembers(everywhere),
  likePost: activeMembers(inActiveOrToArchivists),
  editPost: activeMembers(toEditors),
  deletePost: activeMembers(({ can_delete }: Partial<Post>) => can_delete),
} satisfies Record<string, { offered: Rule; activeOnly: boolean }>;

type Act = keyof typeof rights;

/** Runs the step if the user may do this; otherwise tells them why not. */
export const attempt = <Result>(act: Act, step: () => Result): Thunk<Result | undefined> =>
  rights[act].activeOnly ? guarded(step) : step;
