/** Removes the entry if it is in the list, else appends it. */
export const toggled = <Entry>(list: readonly Entry[], entry: Entry): Entry[] =>
  list.includes(entry) ? list.filter((each) => each !== entry) : [...list, entry];
