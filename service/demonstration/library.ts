/*
 * Gives Mia badges in two projects, and fills Lighthouse with materials and handed-in files.
 * Projects and members must exist already, as the look-ups throw otherwise.
 */
import type { Records } from "../records.ts";
import { at, minutesAgo } from "./dates.ts";
import { pdf, picture } from "./files.ts";
import { memberNamed, projectNamed } from "./people.ts";

export function addLibrary(records: Records): void {
  for (const [project, badges] of [
    ["Lighthouse", 4],
    ["Museum", 10],
  ] as const) {
    const { id } = memberNamed(records, "Mia", project);
    for (let badge_id = 1; badge_id <= badges; badge_id++) {
      // Badge 1 dates from 19 days ago and badge 9 from 11 days ago, so higher ids are newer.
      // Badge 10, which only Museum reaches, is half an hour old.
      const earned = badge_id === 10 ? minutesAgo(30) : at(badge_id - 20, "12:00");
      records.projectUserBadges.add({
        project_user_id: id,
        badge_id,
        created_at: earned,
        updated_at: earned,
      });
    }
  }

  const project_id = projectNamed(records, "Lighthouse").id;
  for (let number = 1; number <= 27; number++) {
    const material = records.externalMaterials.add({
      title: number === 1 ? "Guide to mentoring" : `Worksheet ${number}`,
      intro: number === 1 ? "Everything you need to begin" : "Ten minutes, together or alone",
      url: number === 1 ? "/images/tavora-assets/upload/document-guide.pdf" : `/site/worksheet-${number}`,
    });
    records.attachedExternalMaterials.add({ project_id, external_material_id: material.id });
  }

  // Counts down so that the oldest file, from 12 days ago, is added first.
  for (let number = 12; number > 0; number--) {
    // Multiples of 3 belong to Sam and multiples of 4 are pictures: 12 is Sam's picture, 9 his
    // PDF, 8 Mia's picture.
    const { id } = memberNamed(records, number % 3 ? "Mia" : "Sam", "Lighthouse");
    const file = number % 4 ? pdf : picture("poster");
    records.assignments.add({ ...file, project_id, project_user_id: id, created_at: at(-number, "15:30") });
  }
}
