import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { requestBody } from "../../core/http";
import { showToast } from "../../core/messages";
import {
  getProfileDetail,
  getUserDetails,
  isMultilingual,
  membership,
  ownProfile,
  updateProfileDetail,
  userId,
} from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import type { MentorProfileDocument } from "../records";
import { type Answers, storedAnswers, textOf } from "./answers";
import { getFormMentorData, submittypeformData, typeformMentorData } from "./mentorProfile";
import { formQuestions, own, ownQuestions } from "./questions";
import { writtenAsShown, writtenOfPerson, writtenWhole } from "./written";

/** Answers to another form say nothing about this one. */
const withoutAnswers = ({ data: record, ...rest }: MentorProfileDocument): MentorProfileDocument => ({
  ...rest,
  data: { ...record, attributes: { ...record?.attributes, data: {}, answers: [] } },
});

interface Way {
  /** One question a page, as automated programmes ask; else all on one page. */
  isPaged: boolean;
}

/**
 * A mentor's matching profile while it is being written. What the mentor has changed lies over what the server
 * holds, so that records may arrive at any time without touching it.
 */
export function useMentorForm({ isPaged }: Way) {
  const dispatch = useAppDispatch();
  const { typeformMentorPayload: profile, getFormMentorPayload: form } = useAppSelector(
    (state) => state.typeformMentorDataReducer,
  );
  const member = useAppSelector(membership);
  const formId = member?.attributes?.typeform_link;
  const person = useAppSelector(ownProfile);
  const personId = useAppSelector(userId);
  const inBoth = useAppSelector(isMultilingual);
  const language = Strings.getLanguage();
  const held = profile?.data?.attributes;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the texts follow the language
  const questions = useMemo(
    () => [
      ...formQuestions(form, inBoth),
      ...ownQuestions(profile).filter(({ id }) => isPaged || id !== own.introduction),
    ],
    [form, profile, inBoth, isPaged, language],
  );
  const stored = useMemo(() => {
    const counts = isPaged || held?.typeform_id === formId;
    return storedAnswers(form, profile && !counts ? withoutAnswers(profile) : profile, person);
  }, [form, profile, person, isPaged, held?.typeform_id, formId]);
  const [changes, setChanges] = useState<Answers>({});
  const answers = useMemo<Answers>(() => ({ ...stored, ...changes }), [stored, changes]);
  const change = useCallback(
    (id: string, answer: string | readonly string[]) => setChanges((before) => ({ ...before, [id]: answer })),
    [],
  );

  const isReady = !!profile && !!form;
  const [failed, setFailed] = useState(false);
  const [load, loading] = useSingleRun(async () => {
    // A profile that was created a moment ago has only its form left to load.
    const missing: Promise<unknown> =
      profile && formId ? dispatch(getFormMentorData(formId)) : dispatch(typeformMentorData());
    await missing.then(
      () => setFailed(false),
      () => setFailed(true),
    );
  });
  useEffect(() => {
    if (!isReady) load();
  }, [isReady, load]);
  const reload = async () => {
    await dispatch(getUserDetails());
    await dispatch(typeformMentorData());
    await dispatch(getProfileDetail());
  };

  /** The part that the server has already, while the other one is still to be sent. */
  const sent = useRef<string>(undefined);
  const [isHalfSubmitted, setHalfSubmitted] = useState(false);

  /** Saves the profile and what belongs to the person; gives whether both have arrived. */
  async function save({ forReview }: { forReview: boolean }): Promise<boolean> {
    const isFilledIn = Object.keys(held?.data ?? {}).length > 0;
    const maximum = textOf(answers, own.maximum);
    const attributes = {
      project_user_id: member?.id,
      project_id: String(member?.attributes?.project_id),
      typeform_id: formId,
      submit_for_review: forReview || (isFilledIn ? held?.submit_for_review : undefined),
      ...(isPaged ? writtenWhole(form, answers) : writtenAsShown(form, answers)),
      maximum_matches: isPaged || changes[own.maximum] !== undefined ? maximum : Number(maximum),
    };
    const body = requestBody("mentor_profiles", attributes, profile?.data?.id);
    const personBody = writtenOfPerson(personId, answers, { hasIntroduction: isPaged });
    try {
      if (sent.current !== JSON.stringify(body)) {
        // The reply counts as submitted, which the form is only when everything has arrived.
        setHalfSubmitted(forReview || isHalfSubmitted);
        await dispatch(submittypeformData(body));
        sent.current = JSON.stringify(body);
      }
    } catch {
      showToast(Strings.TOAST_MESSAGES.UNABLE_TO_UPDATE_MENTOR_PROFILE);
      return false;
    }
    try {
      await dispatch(updateProfileDetail(personBody));
    } catch {
      // The user has been told.
      return false;
    }
    sent.current = undefined;
    setHalfSubmitted(false);
    dispatch(getProfileDetail());
    return true;
  }

  return {
    isReady,
    failed,
    loading,
    load,
    reload,
    questions,
    answers,
    change,
    save,
    isSubmitted: held?.submit_for_review === true && !isHalfSubmitted,
  };
}
export type MentorForm = ReturnType<typeof useMentorForm>;
