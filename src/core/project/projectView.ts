import { createSelector } from "@reduxjs/toolkit";
import type { Resource } from "../http";
import type { RootState } from "../state";
import { type SideMenuElement, Strings } from "../texts";
import type { Partner, ProjectRecord } from "./records";
import { isMultilingual, partner, projectRecord } from "./selectors";

/** Project data for the drawer and the headers. */
interface ProjectView {
  sideMenuItems: SideMenuElement[];
  sideMenuColor?: string;
  projectName?: string;
  isConnectionProject?: boolean;
  externalMaterialsEnabled?: boolean;
  assignmentEnabled?: boolean;
  communitiesEnabled?: boolean;
  activitiesEnabled?: boolean;
  logoImage?: string;
}

function viewOf({ attributes }: ProjectRecord, partner: Resource<Partner> | undefined): ProjectView {
  return {
    sideMenuItems: Strings.SIDE_MENU_ELEMENTS.filter((item) => item.isRequired),
    sideMenuColor: partner?.attributes?.primary_color,
    projectName: attributes?.display_name,
    isConnectionProject: attributes?.is_connection_project,
    externalMaterialsEnabled: attributes?.external_materials_enabled,
    assignmentEnabled: attributes?.assignments_enabled,
    communitiesEnabled: attributes?.community_enabled,
    activitiesEnabled: attributes?.activities_enabled,
    logoImage: partner?.attributes?.logo_id,
  };
}

/** Null until a project is loaded. Memoised. */
export const setSideMenuItems: (state: RootState) => ProjectView | null = createSelector(
  // Not used directly: recomputes the titles when the language changes.
  [projectRecord, partner, () => Strings.getLanguage()],
  (project, ofProject) => (project ? viewOf(project, ofProject) : null),
);

/** The project's name; the Welsh one in Welsh mode, if the programme has it. */
export function projectName(state: RootState): string | undefined {
  const { display_name, welsh_project_name } = projectRecord(state)?.attributes ?? {};
  const translated = Strings.getLanguage() === "cy" ? welsh_project_name : display_name;
  return (isMultilingual(state) && translated) || display_name;
}
