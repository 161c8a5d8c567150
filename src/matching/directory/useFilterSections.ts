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
  /** As in the form; some contain both languages. */
  labels: string[];
}

/** The titles of the form's questions that can be used as filters. */
export const topicTitles = () => {
  const { POSITION, SUBJECTS, SECTOR, INTERESTS } = Strings.MATCHING_NOTICES.TOPICS;
  return { position: POSITION, subjects: SUBJECTS, sector: SECTOR, interests: INTERESTS };
};

function sectionsOf(form: FormDefinition): FilterSection[] {
  const topics = topicTitles();
  return (form.fields ?? []).flatMap(({ ref = "", type, properties }) => {
    if (type !== "multiple_choice" || !Object.hasOwn(topics, ref)) return [];
    const labels = (properties?.choices ?? []).map(({ label = "" }) => label);
    return { id: ref as Topic, labels: labels.filter((label) => label.trim()) };
  });
}

/** The filters, taken from the questions of the project's mentor form. */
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
