/** Number of weeks per page. */
export const weeksOnPage = 6;

/** Limits the first index, so that the last page is full. */
const within = (start: number, weeks: number) =>
  Math.min(Math.max(start, 0), Math.max(weeks - weeksOnPage, 0));

/** Index (from 0) of the first visible week: initially the current one. */
export const firstPage = (currentWeek: number, weeks: number) => within(currentWeek - 1, weeks);

export const turned = (start: number, pages: 1 | -1, weeks: number) =>
  within(start + pages * weeksOnPage, weeks);
