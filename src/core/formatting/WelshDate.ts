const names = [
  ["January", "Ionawr", "Jan", "Ion"],
  ["February", "Chwefror", "Feb", "Chw"],
  ["March", "Mawrth", "Mar", "Maw"],
  ["April", "Ebrill", "Apr", "Ebrill"],
  ["May", "Mai", "May", "Mai"],
  ["June", "Mehefin", "Jun", "Meh"],
  ["July", "Gorffennaf", "Jul", "Gor"],
  ["August", "Awst", "Aug", "Aws"],
  ["September", "Medi", "Sep", "Med"],
  ["October", "Hydref", "Oct", "Hyd"],
  ["November", "Tachwedd", "Nov", "Tac"],
  ["December", "Rhagfyr", "Dec", "Rha"],
  ["Today", "Heddiw", "Today", "Heddiw"],
] as const;

/** Translates an English date with a month name, or "Today", into Welsh. Empty text for anything else. */
export function WelshDate(english: string | null | undefined): string {
  const text = english ?? "";
  const row = names.findLast(([full, , short]) => text.includes(full) || text.includes(short));
  if (!row) return "";
  const [full, welsh, short, welshShort] = row;
  return text.includes(full) ? text.replace(full, welsh) : text.replace(short, welshShort);
}
