interface ActivityLink {
  start: number;
  end: number;
  label: string;
  address: string;
}

/**
 * Finds links written as "(label|<address>)". An address ends at the last ">)" before the next blank, as it may contain
 * ">)" itself.
 */
export function activityLinks(text: string): ActivityLink[] {
  const links: ActivityLink[] = [];
  let labelFrom = 0;
  for (const { 0: word, index } of text.matchAll(/\S+/g)) {
    const addressEnd = index + word.lastIndexOf(">)");
    for (const { index: place } of word.matchAll(/\|/g)) {
      const bar = index + place;
      const before = text.slice(labelFrom, bar);
      const bracket = before.indexOf("(");
      labelFrom = bar + 1;
      const addressStart = bar + 2;
      const isLink = text.charAt(bar + 1) === "<" && addressStart < addressEnd;
      if (!isLink || bracket < 0 || bracket === before.length - 1) continue;
      const start = bar - before.length + bracket;
      const [label, address] = [before.slice(bracket + 1), text.slice(addressStart, addressEnd)];
      labelFrom = addressEnd + 2;
      links.push({ start, end: labelFrom, label, address });
      break;
    }
  }
  return links;
}
