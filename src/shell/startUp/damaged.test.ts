import { beforeEach, expect, test, vi } from "vitest";
import { inkOf } from "../../components/projectColour";
import { pictureAddress } from "../../core/device";
import { capitalizeFirstLetter } from "../../core/formatting";
import { cleaned } from "../../core/incoming";
import {
  currentProjectId,
  getProfileDetail,
  getProjects,
  getUserDetails,
  mustDoSurvey,
  person,
  projectName,
  setSideMenuItems,
} from "../../core/project";
import type { Action } from "../../core/remote";
import { isSignedIn } from "../../core/session/authorization";
import { getUserData } from "../../core/session/rememberedSignIn";
import type { RootState } from "../../core/state";
import { getAskGraduateDetail, setAskGraduateVariables } from "../../knowledge/data";
import {
  channelItems,
  channelsUser,
  currentChannel,
  displayChannelItems,
  getChannels,
  getChannelsName,
} from "../../messaging/data";
// biome-ignore lint/style/noRestrictedImports: the test needs an unsent text in the storage
import { textsHandedOver, textWritten, unconfirmedTexts } from "../../messaging/outbox/outbox";
// biome-ignore lint/style/noRestrictedImports: the test needs an unsent text in the storage
import { newText } from "../../messaging/outbox/outboxMessage";
import { AppReducer, createStore } from "../../store";
import { startApp } from "../../testing";
import { damaged, dice } from "../../testing/chance";
import { isShown } from "../drawer/visibility";
import { languageOf } from "../language";
import { firstScreen } from "./firstScreen";

// Each damaged field logs a warning.
beforeEach(() => void vi.spyOn(console, "warn").mockImplementation(() => undefined));

/** Runs the selectors of the first screens and checks that React could render the results. */
function look(state: RootState) {
  for (const rule of Object.values(isShown)) rule(state);
  const project = setSideMenuItems(state);
  inkOf(project?.sideMenuColor ?? "");
  pictureAddress(project?.logoImage);
  const user = person(state)?.attributes;
  const remembered = getUserData(state);
  const conversations = [...(getChannelsName(state) ?? []), ...(channelItems(state) ?? [])];
  const shown = [
    projectName(state),
    capitalizeFirstLetter(user?.first_name),
    user?.last_name?.charAt(0),
    remembered.fullName,
    remembered.image,
    currentChannel(state)?.channelName,
    ...conversations.map(({ channelName, userRole }) => `${channelName} ${capitalizeFirstLetter(userRole)}`),
    setAskGraduateVariables(state).expertTitle,
    languageOf(state),
    firstScreen(state),
    mustDoSurvey(state),
  ];
  // React can't render objects.
  expect(shown.filter((each) => typeof each === "object" && each !== null)).toEqual([]);
}

async function signedIn() {
  const app = await startApp({ signedInAs: "mia" });
  await app.dispatch(getProjects());
  await Promise.all([
    app.dispatch(getUserDetails()),
    app.dispatch(channelsUser()),
    app.dispatch(getProfileDetail()),
    app.dispatch(getAskGraduateDetail()),
  ]);
  await app.dispatch(getChannels());
  await app.dispatch(displayChannelItems(getChannelsName(app.store.getState())));
  const {
    getProjects: projects,
    getUserDetail,
    channelsUser: users,
    getchannels,
    profile,
  } = app.store.getState();
  const experts = app.store.getState().askGraduateCardReducer.getAskGraduateDetailsPayload;
  const replies: Action[] = [
    { type: "GET_PROJECTS_SUCCESS", projectSessionPayload: projects.projectSessionPayload },
    { type: "GET_USER_DETAIL_SUCCESS", userDetailPayload: getUserDetail.userDetailPayload },
    { type: "CHANNELS_USER_SUCCESS", channelsUserPayload: users.channelsUserPayload },
    { type: "CHANNELS_SUCCESS", channelsPayload: getchannels.channelsPayload },
    { type: "GET_PROFILE_DETAIL_SUCCESS", profileDetailPayload: profile.profileDetailPayload },
    { type: "GET_ASK_GRADUATE_SUCCESS", getAskGraduateDetailsPayload: experts },
  ];
  return { ...app, replies };
}

test("no damaged reply keeps the first screens from being drawn", async () => {
  const { store, replies } = await signedIn();
  const state = store.getState();
  const throwDice = dice(6);
  for (let run = 0; run < 800; run++) {
    const { type, ...members } = replies[run % replies.length] as Action;
    const reply = cleaned(damaged(members, throwDice));
    try {
      look(AppReducer(state, { type, ...reply }));
    } catch (fault) {
      throw new Error(`${type} ${JSON.stringify(reply).slice(0, 3_000)}`, { cause: fault });
    }
  }
});

test("no damaged value on the device keeps the app from starting", async () => {
  const { store, persistor, dispatch } = await signedIn();
  const [conversation] = getChannelsName(store.getState()) ?? [];
  if (!conversation) throw new Error("There is nobody to talk to");
  const { channelId } = conversation;
  const text = newText({ channel: conversation, body: "Hello", userId: 7, projectId: 1, sequence: 1 });
  const page = (id: number) => ({
    type: "MESSAGES_PAGE",
    channelId,
    messages: [{ ...text, id }],
    kind: "newest",
    asked: [],
  });
  dispatch({ type: "OPEN_CHANNEL", channel: conversation });
  dispatch(page(9));
  dispatch(textWritten(text));
  dispatch(textsHandedOver([text]));
  await persistor.close();
  const kept = Array.from({ length: localStorage.length }, (_, place) => localStorage.key(place) ?? "");
  const values = new Map(kept.map((key) => [key, localStorage.getItem(key) ?? ""]));
  const broken = kept.filter((key) => /^[[{]/.test(values.get(key) ?? ""));
  expect(broken.length).toBeGreaterThan(7);

  const throwDice = dice(6);
  for (let run = 0; run < 200; run++) {
    for (const [key, value] of values) localStorage.setItem(key, value);
    const key = broken[run % broken.length] as string;
    const whole = values.get(key) ?? "";
    const isTorn = throwDice(5) === 0;
    localStorage.setItem(
      key,
      isTorn
        ? whole.slice(0, throwDice(whole.length))
        : JSON.stringify(damaged(JSON.parse(whole), throwDice)),
    );
    const app = createStore();
    await app.persistor.restored;
    try {
      look(app.store.getState());
      // New messages still arrive.
      app.store.dispatch(page(10));
      unconfirmedTexts(app.store.getState());
      await currentProjectId(app.store.getState());
      await isSignedIn();
    } catch (fault) {
      throw new Error(`${key} ${localStorage.getItem(key)?.slice(0, 3_000)}`, { cause: fault });
    } finally {
      await app.persistor.close();
    }
  }
});
