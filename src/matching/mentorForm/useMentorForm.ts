import { useCallback, useEffect, useMemo, useState } from "react";
import { isFailure, requestBody } from "../../core/http";
import { tellFailure } from "../../core/messages";
import {
  getProfileDetail,
  getUserDetails,
  isMultilingual,
  membership,
  ownProfile,
  userId,
} from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import type { MentorProfileDocument } from "../records";
import { type Answers, storedAnswers, textOf } from "./answers";
import { getFormMentorData, typeformMentorData } from "./mentorProfile";
import { formQuestions, own, ownQuestions } from "./questions";
import { saveMentorProfile } from "./saveMentorProfile";
import { writtenAsShown, writtenOfPerson, writtenWhole } from "./written";

/** Answers to another form don't apply to this one. */
const withoutAnswers = ({ data: record, ...rest }: MentorProfileDocument): MentorProfileDocument => ({
  ...rest,
  data: { ...record, attributes: { ...record?.attributes, data: {}, answers: [] } },
});

interface Way {
  /** One question per page, for automated programmes; otherwise a single page. */
  isPaged: boolean;
}

const unchanged: { changes: Answers; reached: number } = { changes: {}, reached: 0 };

/**
 * State of the matching profile's form. Local changes are kept apart from the server's records, so that a reload can't
 * overwrite them.
 */
export function useMentorForm({ isPaged }: Way) {
  const dispatch = useAppDispatch();
  const {
    typeformMentorPayload: profile,
    getFormMentorPayload: form,
    fetching,
  } = useAppSelector((state) => state.typeformMentorDataReducer);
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
  const written = useWritten(`mentor profile ${member?.id}`, unchanged);
  const { changes, reached } = written.values;
  // Optimistic: shows the saved answers until the records are reloaded.
  const [sent, setSent] = useState<Answers>({});
  const answers = useMemo<Answers>(() => ({ ...stored, ...sent, ...changes }), [stored, sent, changes]);
  const write = written.change;
  const change = useCallback(
    (id: string, answer: string | readonly string[]) =>
      write((held) => ({ changes: { ...held.changes, [id]: answer } })),
    [write],
  );

  const [tried, setTried] = useState(false);
  const [isFormGone, setFormGone] = useState(false);
  // Without a form, automated programmes ask only what every mentor answers.
  const needsForm = !isPaged || (!!formId && !isFormGone);
  const isReady = !!profile && (!!form || !needsForm) && !!person && !!member;
  const [load, loading] = useSingleRun(async () => {
    try {
      if (!person) await dispatch(getProfileDetail());
      // A newly created profile only needs its form.
      if (profile && formId) await dispatch(getFormMentorData(formId));
      else await dispatch(typeformMentorData());
    } catch (reason) {
      // Only the server's word counts: after a lost connection the questions are still there.
      setFormGone(isFailure(reason) && reason.status === 404);
      throw reason;
    } finally {
      setTried(true);
    }
  });
  useEffect(() => {
    if (!isReady) load();
  }, [isReady, load]);
  const reload = async () => {
    try {
      await dispatch(getUserDetails());
      await dispatch(typeformMentorData());
      await dispatch(getProfileDetail());
    } catch (reason) {
      // The form's own requests show no errors, and the others none without a connection.
      dispatch(tellFailure(reason));
    }
  };

  /** Returns whether everything was saved. */
  async function save({ forReview }: { forReview: boolean }): Promise<boolean> {
    const isFilledIn = Object.keys(held?.data ?? {}).length > 0;
    const maximum = textOf(answers, own.maximum) || undefined;
    const ofForm = isPaged ? writtenWhole(form, answers) : writtenAsShown(form, answers, inBoth);
    const attributes = {
      project_user_id: member?.id,
      project_id: String(member?.attributes?.project_id),
      typeform_id: formId,
      submit_for_review: forReview || (isFilledIn ? held?.submit_for_review : undefined),
      // Without a form, what was answered before stays.
      ...(form ? ofForm : { data: held?.data, answers: held?.answers }),
      maximum_matches: isPaged || changes[own.maximum] !== undefined ? maximum : maximum && Number(maximum),
    };
    const isSaved = await written.send(() =>
      dispatch(
        saveMentorProfile({
          profile: requestBody("mentor_profiles", attributes, profile?.data?.id),
          person: writtenOfPerson(personId, answers, { hasIntroduction: isPaged }),
        }),
      ),
    );
    if (isSaved) setSent(answers);
    return isSaved;
  }

  return {
    isReady,
    /** Also true if the membership has no form yet: a retry may find one. */
    failed: tried && !isReady,
    loading: loading || fetching,
    load,
    reload,
    questions,
    answers,
    change,
    save,
    isSaving: written.isSending,
    /** Index of the question that the mentor has reached. */
    reached,
    goTo: (place: number) => write({ reached: place }),
    isSubmitted: held?.submit_for_review === true,
  };
}
