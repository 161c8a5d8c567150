/** The list without the entry, or with it at its end. */
export const toggled = <Entry>(list: readonly Entry[], entry: Entry): Entry[] =>
  list.includes(entry) ? list.filter((each) => each !== entry) : [...list, entry];
