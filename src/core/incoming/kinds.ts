/** What a member of a document holds. What is unknown may be anything that JSON can say. */
export type Kind =
  "text" | "time" | "number" | "record" | "records" | "record or records" | "texts" | "list" | "any";

// The last word of a name tells what it is: "first_name" and "channelName" are texts as "name" is.
const lastWords: [Kind, words: string][] = [
  [
    "text",
    "about address answer biography body color content description dob email filename gender greeting header " +
      "intro introduction label language link mail message moderation name path placeholder postcode preference " +
      "quote reason role slug state statement stopwords story summery text tip title token type url version",
  ],
  ["time", "at date on time"],
  ["number", "count"],
  ["texts", "interests sector skills studied tasks"],
  ["records", "attachments avatars errors files included items messages"],
  ["record", "attributes links meta relationships"],
  ["record or records", "payload"],
];

const exceptions: [Kind, names: string][] = [
  ["text", "attachment_id avatar_id holding_image_id icon_id image_id logo_id phone_number video_id"],
  ["texts", "mentor_type"],
  ["list", "current_week_checkin_days topic_ids weekly_checkin_weeks"],
  ["record or records", "data"],
  // Flags, and a time that is a record of its own.
  ["any", "is_avatar_in_moderation new_message last_message scheduled_at"],
];

const table = (rows: [Kind, string][]) =>
  new Map(rows.flatMap(([kind, words]) => words.split(" ").map((word) => [word, kind] as const)));
const byLastWord = table(lastWords);
const byName = table(exceptions);

/** Documents have few names and thousands of members: each name is looked at once. */
export function kindOf(name: string): Kind {
  const known = byName.get(name);
  if (known) return known;
  const lastWord = /[A-Z]?[a-z]+$/.exec(name)?.[0].toLowerCase() ?? "";
  const kind = byLastWord.get(lastWord) ?? "any";
  // Ids can be names too, and there is no end of them.
  if (byName.size < 2_000) byName.set(name, kind);
  return kind;
}
