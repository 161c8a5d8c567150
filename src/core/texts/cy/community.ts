/*
 * Holds the Welsh wording for topics, threads and posts, with keys tied to the English group
 * through a type that is gone at run time.
 */
import type { community as english } from "../en/community";
import type { Translation } from "../wording";

/**
 * SORRY_TEXT stands for an empty list of threads and SORRY_TEXT_2 for one of topics. TOPIC is the
 * same word as TOPICS with a colon and a space, ready for a name to follow.
 */
export const community: Translation<typeof english> = {
  COMMUNITIES_SCREEN: {
    TOPICS: "Pynciau",
    THREADS: "Llinynnau",
    ENTER_THREAD: "Rhoi Llinyn",
    ENTER_TOPIC: "Rhoi Pwnc",
    ENTER_DESCRIPTION: "Rhoi Disgrifiad",
    ENTER_POST: "Rhoi Neges",
    UPDATE: "Diweddaru",
    SUBMIT: "Cyflwyno",
    UPLOAD_IMAGE: "Llwytho llun i fyny",
    SORRY_TEXT: "Does dim llinynnau ar gael",
    SEARCH_THREADS: "Trywyddau chwilio",
    TOPIC: "Pynciau: ",
    SEARCH_POSTS: "Chwilio Negeseuon",
    EDIT_TOPIC: "Addasu'r pwnc",
    EDIT_THREAD: "Addasu Llinyn",
    ADD_TOPIC: "Ychwanegu Pwnc",
    ADD_THREAD: "Ychwanegu Llinyn",
    SELECT_TOPIC: "Dewis Pwnc",
    LIKE: "Hoffi",
    POST: "Neges",
    SELECT_TOPICS: "Dewiswch bynciau",
    ARCHIVED_THREADS: "Llinynnau wedi'u Harchifo",
    SORRY_TEXT_2: "Does dim pynciau ar gael",
    ACTIVE_THREAD: "Llinynnau Gweithredol",
    SELECT_ALL: "Dewis y cyfan",
  },
  PENDING_MODERATIONS: "Yn aros i gael ei chymedroli Wedi'i hanfon ar",
};
