/*
 * Stores what a mentor answered in the matching form. A mentor first creates a profile with
 * default limits, then fills it in with updates, and each route answers with the whole row through
 * `profileResource`.
 */
import { resource } from "../../api/documents.ts";
import type { Routes } from "../../api/routes.ts";

/** A mentor's answers to the matching form, by field and as a list in the form's order. */
export type MentorProfile = {
  id: number;
  project_user_id: number;
  project_id: number;
  typeform_id: string;
  submit_for_review: boolean;
  maximum_matches: number;
  minimum_mentee_matches: number;
  maximum_mentee_matches: number;
  /**
   * The values aren't checked here, so code that reads `data` or `answers` has to assume their
   * shape.
   */
  data: Record<string, unknown>;
  answers: unknown[];
};

const profileResource = (row: MentorProfile) => resource("mentor_profiles", row);

export const mentorProfiles: Routes = {
  "GET mentor_profiles/:id": (request) => ({
    data: profileResource(request.records.mentorProfiles.get(request.param())),
  }),

  "POST mentor_profiles": (request) => {
    const { records, projectUser } = request;
    // A member has one profile. Posting again returns the existing one unchanged, including its
    // earlier `typeform_id`.
    const own = records.mentorProfiles.first({ project_user_id: projectUser.id });
    const created =
      own ??
      records.mentorProfiles.add({
        ...emptyProfile,
        project_user_id: projectUser.id,
        project_id: projectUser.project_id,
        typeform_id: request.text("typeform_id"),
        data: {},
        answers: [],
      });
    return { data: profileResource(created) };
  },

  "PUT mentor_profiles/:id": (request) => {
    // Only these fields can be changed. `maximum_matches` is taken out because it needs a
    // conversion.
    const { maximum_matches, ...sent } = request.changes<MentorProfile>(
      ...(["typeform_id", "submit_for_review", "data", "answers", "maximum_matches"] as const),
    );
    // "3" is stored as the number 3, which the comparison with the number of mentees expects. When
    // the field wasn't sent it is left out, since Number(undefined) would store NaN.
    const change =
      maximum_matches === undefined ? sent : { ...sent, maximum_matches: Number(maximum_matches) };
    return { data: profileResource(request.records.mentorProfiles.change(request.param(), change)) };
  },
};

/**
 * `data` and `answers` are missing on purpose: objects placed here would be shared by every
 * profile that spreads these defaults.
 */
export const emptyProfile = {
  submit_for_review: false,
  maximum_matches: 1,
  minimum_mentee_matches: 1,
  maximum_mentee_matches: 5,
};
