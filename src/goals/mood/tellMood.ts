import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type RecordDocument, requestBody } from "../../core/http";
import { sharedRecords } from "../../core/lists";
import { confirm, showToast } from "../../core/messages";
import { remoteAction } from "../../core/remote";
import { beforeLeaving } from "../../core/running";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { watchAppState } from "../../platform/appState";
import type { Goal } from "../records";

interface Told {
  goalId: string;
  /** The step that was open. */
  stepId: string | undefined;
  /** From 1 to 5. */
  mood: number;
}

/** The response contains the goal with all its moods, which updates every chart. */
const updateGoalsTrackerReactions = remoteAction("GOALS_TRACKER", {
  call: ({ goalId, stepId, mood }: Told) =>
    ApiClient.httpPatch<RecordDocument<Goal>>(
      `${Endpoints.PROJECT_USER_GOALS}/${encodeURIComponent(goalId)}`,
      requestBody("project_user_goals", { reaction: mood, project_user_goal_action_id: stepId }, goalId),
    ),
  members: sharedRecords,
});

/** Debounce: only the last choice is saved. */
const rest = 5_000;
/** Cancel functions of the moods that aren't saved yet, by goal id. */
const waiting = new Map<string, () => void>();

/**
 * Saves a mood after the debounce time, even if the pop-up was closed. Saves at once when the user leaves the project
 * or the app goes to the background. Resolves to false if another choice replaced this one or saving failed.
 */
export const tellMood =
  (told: Told): Thunk<Promise<boolean>> =>
  (dispatch, getState) => {
    waiting.get(told.goalId)?.();
    const { stay } = getState();

    const save = async (mayAsk: boolean): Promise<boolean> => {
      // Another user may have signed in meanwhile.
      if (getState().stay !== stay) return false;
      try {
        await dispatch(updateGoalsTrackerReactions(told));
      } catch {
        return mayAsk && (await wantsAnotherTry()) && save(true);
      }
      showToast(Strings.TOAST_MESSAGES.TRACKER_UPDATED_SUCCESSFULY, { long: true });
      return true;
    };

    return new Promise((settle) => {
      const end = () => {
        clearTimeout(timer);
        stayOn();
        stopWatching();
        waiting.delete(told.goalId);
      };
      const finish = (mayAsk: boolean) => {
        end();
        const saved = save(mayAsk);
        settle(saved);
        return saved;
      };
      const timer = setTimeout(() => finish(true), rest);
      const stayOn = beforeLeaving(() => finish(false));
      // Timers may pause in the background, and the system may end the app.
      const stopWatching = watchAppState((inForeground) => inForeground || finish(true));
      waiting.set(told.goalId, () => {
        end();
        settle(false);
      });
    });
  };

function wantsAnotherTry() {
  const { NOT_SAVED, NOT_SAVED_TITLE } = Strings.MOODS;
  return confirm({ title: NOT_SAVED_TITLE, text: NOT_SAVED, confirmText: Strings.RETRY });
}
