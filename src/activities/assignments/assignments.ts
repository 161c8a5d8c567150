import { fileFields, type StoredFile } from "../../core/attachments";
import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, type RecordDocument, requestBody } from "../../core/http";
import { newIn, remoteList } from "../../core/lists";
import { knownProjectId } from "../../core/project";
import { madeOnce, remoteAction } from "../../core/remote";
import type { Assignment } from "../records";

/** Newest first, with the mentees' "project_users" and "users" records included. */
export const getAssignmentData = remoteList("GET_ASSIGNMENT_DATA", {
  call: async (_: undefined, { page, ...tools }) =>
    ApiClient.httpGet<ListDocument<Assignment>>(
      `${Endpoints.ASSIGNMENT_DATA}?filter[project_id]=${encodeURIComponent(await knownProjectId(tools))}` +
        `&include=project_user.user&${page}&sort=-created_at`,
    ),
  pageSize: 10,
});

const handIn = remoteAction("UPLOAD_ASSIGNMENT_FILE", {
  call: async (file: StoredFile, tools) =>
    ApiClient.httpPost<RecordDocument<Assignment>>(
      Endpoints.ASSIGNMENT_DATA,
      requestBody("assignments", {
        ...fileFields("attachment", file),
        project_id: await knownProjectId(tools),
      }),
    ),
});
/** Creates the assignment for a file that is already uploaded. */
export const uploadAssignmentFile = madeOnce(handIn, ({ id }) =>
  newIn("assignments", getAssignmentData, { attachment_id: id }),
);
