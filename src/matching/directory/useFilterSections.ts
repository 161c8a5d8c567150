import { useEffect, useState } from "react";
import { projectRecord } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { getFormMentorData } from "../mentorForm/mentorProfile";
import type { FormDefinition } from "../records";

type Topic = keyof ReturnType<typeof topicTitles>;
export interface FilterSection {
  id: Topic;
  /** As the form has them; some are in both languages. */
  labels: string[];
}

/** What mentors are compared by, as the project's form calls its questions. */
export const topicTitles = () => {
  const { POSITION, SUBJECTS, SECTOR, INTERESTS } = Strings.MATCHING_NOTICES.TOPICS;
  return { position: POSITION, subjects: SUBJECTS, sector: SECTOR, interests: INTERESTS };
};

function sectionsOf(form: FormDefinition): FilterSection[] {
  const topics = topicTitles();
  return (form.fields ?? []).flatMap(({ ref = "", type, properties }) =>
    type === "multiple_choice" && Object.hasOwn(topics, ref)
      ? [{ id: ref as Topic, labels: (properties?.choices ?? []).flatMap(({ label }) => label ?? []) }]
      : [],
  );
}

/** The questions of the project's mentor form by which the list can be filtered. */
export function useFilterSections() {
  const dispatch = useAppDispatch();
  const link = useAppSelector(projectRecord)?.attributes?.mentor_typeform_link;
  const formId = link?.slice(link.lastIndexOf("/") + 1);
  const [sections, setSections] = useState<FilterSection[]>([]);
  const [failed, setFailed] = useState(false);
  const [load, loading] = useSingleRun(async () => {
    if (!formId) return;
    await dispatch(getFormMentorData(formId)).then(
      (form) => {
        setSections(sectionsOf(form));
        setFailed(false);
      },
      () => setFailed(true),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another project has another form
  useEffect(load, [load, formId]);
  return { sections, failed, loading, load };
}
