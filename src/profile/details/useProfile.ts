import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { type Fault, useFields } from "../../components";
import { logEventForAnalytics } from "../../core/analytics";
import { isOnline } from "../../core/connectivity";
import { emitter } from "../../core/events";
import { errorEntries } from "../../core/http";
import { agreesToLose, errorHandler } from "../../core/messages";
import { person, projectUserId, refusalOfUpdate } from "../../core/project";
import { heardBeforeLeaving, useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import { loadProfile, type Saved, saveProfile } from "./exchange";
import { changesIn, faultOf, formOf, type ProfileForm, refusedField } from "./profileForm";

const blank = formOf({ profile: {}, ethnicities: null });
const unchanged: { changes: Partial<ProfileForm> } = { changes: {} };

const formWith = ({ user, messageNotifications }: Saved): ProfileForm => ({ ...user, messageNotifications });

/** State of the profile form: loading, editing and saving. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const { isFocused } = useNavigation();
  const [saved, setSaved] = useState<Saved>();
  const held = saved ? formWith(saved) : blank;
  // By membership, as the switch for message notifications is the project's.
  const written = useWritten(`profile of ${useAppSelector(projectUserId)}`, unchanged);
  const form = { ...held, ...written.values.changes };
  const latest = useRef({ saved, written });
  useEffect(() => {
    latest.current = { saved, written };
  });
  const keep = (changes: Partial<ProfileForm>) =>
    Object.keys(changes).length > 0 ? written.change({ changes }) : written.discard();

  const [loading, setLoading] = useState(true);
  const load = useRef<Promise<void>>(undefined);
  const sending = useRef<Promise<unknown>>(undefined);
  const reload = useCallback(() => {
    const run = async () => {
      setLoading(true);
      try {
        // Race: a response loaded while saving would be stale.
        await sending.current;
        const loaded = await dispatch(loadProfile());
        setSaved({ user: loaded, messageNotifications: loaded.messageNotifications });
      } catch {
        // The error was already shown, and the screen offers a retry.
      }
      load.current = undefined;
      setLoading(false);
    };
    load.current ??= run();
    return load.current;
  }, [dispatch]);

  const asked = useRef(false);
  useEffect(() => {
    // Reloads on a visit from the menu, but asks first if there are unsaved changes.
    const begin = async () => {
      reload();
      const { isChanged, discard } = latest.current.written;
      if (!isChanged || sending.current || asked.current) return;
      asked.current = true;
      if (await agreesToLose(Strings.PROFILE_SCREEN.LOSE_CHANGES)) discard();
      asked.current = false;
    };
    begin();
    return emitter.on("updateProfile", () => {
      // The menu also emits this event when the user goes home.
      if (isFocused()) begin();
    });
  }, [reload, isFocused]);

  const online = useAppSelector(isOnline);
  useEffect(() => {
    if (online && !latest.current.saved) reload();
  }, [online, reload]);

  const { field, leadsTo, refuse } = useFields(form);
  const [fault, setFault] = useState<Fault<keyof ProfileForm>>();
  const mark = (found: Fault<keyof ProfileForm>) => {
    setFault({ ...found });
    refuse(found);
  };
  const withDetails = useAppSelector((state) => person(state)?.attributes?.["is_coordinator?"] !== true);
  const [save, saving] = useSingleRun(async () => {
    if (!saved) return;
    const found = faultOf(form, { withDetails });
    if (found) return mark(found);
    const request = heardBeforeLeaving(dispatch(saveProfile(form, saved)));
    sending.current = request;
    const outcome = await request;
    sending.current = undefined;
    setSaved(outcome.saved);
    keep(changesIn(written.values.changes, formWith(outcome.saved)));
    const [failure] = outcome.failures;
    const refused = refusedField(errorEntries(failure)[0]?.detail, refusalOfUpdate(failure));
    if (refused) mark(refused);
    else if (!failure && !outcome.isIdle) {
      dispatch(errorHandler(Strings.PROFILE_SCREEN.PROFILE_UPDATE_MESSAGE, Strings.ALERT_MESSAGES.SUCCESS));
    }
  });
  const submit = useCallback(() => {
    logEventForAnalytics("user_profile");
    Keyboard.dismiss();
    save();
  }, [save]);

  return {
    form,
    change: (changes: Partial<ProfileForm>) =>
      keep(changesIn({ ...written.values.changes, ...changes }, held)),
    field,
    leadsTo,
    /** The latest validation error. A new object each time, so that effects run again. */
    fault,
    withDetails,
    name: saved ? `${saved.user.firstName} ${saved.user.lastName}`.trim() : "",
    isKnown: saved !== undefined,
    loading,
    reload,
    saving,
    /** Undefined until the form is completely loaded. */
    submit: saved && !loading ? submit : undefined,
  };
}
export type Profile = ReturnType<typeof useProfile>;
