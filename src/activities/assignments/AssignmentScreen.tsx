import { useCallback, useState } from "react";
import { Container, PagedList, pickFile } from "../../components";
import type { FileData } from "../../core/device";
import { useList } from "../../core/lists";
import { useHeader } from "../../core/navigation";
import { guarded, isMentee, isSuperAdmin } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { getAssignmentData } from "./assignments";
import { MenteeAssignment } from "./MenteeAssignment";
import { UploadDialog } from "./UploadDialog";

/** The files that a project's mentees have handed in. Mentees can upload more; everybody can download them. */
export function AssignmentScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const list = useList(getAssignmentData);
  const mentee = useAppSelector(isMentee);
  const isStaff = useAppSelector((state) => isSuperAdmin(state) || !isMentee(state));
  const [file, setFile] = useState<FileData>();

  const [choose] = useSingleRun(async () => {
    const chosen = await dispatch(guarded(() => dispatch(pickFile("any file"))));
    if (chosen) setFile(chosen);
  });
  const handleFile = useCallback(() => choose(), [choose]);
  useHeader({ handleFile, IconFlag: mentee });

  const texts = Strings.ASSIGNMENT_SCREEN;
  return (
    <Container>
      <PagedList
        list={list}
        emptyTitle={isStaff ? texts.NO_MENTEE_ASSIGNED_YET : texts.UPLOADED_ASSIGNMENTS}
        emptyText={isStaff ? texts.ASSIGNEMENT_DISPLAY_TEXT : texts.YOUR_ASSIGNMENT_DISPLAY_TEXT}
        renderItem={({ item }) => <MenteeAssignment assignment={item} showsAuthor={isStaff} />}
      />
      {file && <UploadDialog file={file} onClose={() => setFile(undefined)} />}
    </Container>
  );
}
