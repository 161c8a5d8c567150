/** So many weeks stand side by side. */
export const weeksOnPage = 6;

/** The last page is full: it begins at most so far from the end. */
const within = (start: number, weeks: number) =>
  Math.min(Math.max(start, 0), Math.max(weeks - weeksOnPage, 0));

/** Where the row begins at first: with the current week, if there is one. Places count from 0. */
export const firstPage = (currentWeek: number, weeks: number) => within(currentWeek - 1, weeks);

export const turned = (start: number, pages: 1 | -1, weeks: number) =>
  within(start + pages * weeksOnPage, weeks);
