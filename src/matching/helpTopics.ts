import { Strings } from "../core/texts";

/** What a mentor can help with. The server stores the English names. */
const topics = [
  ["Choosing courses and subjects", "Dewis cyrsiau a phynciau"],
  ["Revision and study techniques", "Technegau adolygu ac astudio"],
  ["Writing university applications", "Ysgrifennu cais i brifysgol"],
  ["Preparing for interviews", "Paratoi ar gyfer cyfweliadau"],
  ["Managing your finances", "Rheoli arian"],
  ["Preparing for life after school", "Paratoi ar gyfer bywyd ar ôl ysgol"],
  ["Building your CV", "Creu CV"],
  ["Finding careers and work experience", "Dod o hyd i waith a phrofiad gwaith"],
] as const;

export const helpTopics: readonly string[] = topics.map(([english]) => english);

export const topicName = (topic: string) =>
  Strings.getLanguage() === "en" ? topic : (topics.find(([english]) => english === topic)?.[1] ?? topic);

/** Removes duplicates and unknown topics. Some were stored by their Welsh names. */
export const knownTopics = (stored: readonly string[] = []): string[] =>
  topics.filter((names) => names.some((name) => stored.includes(name))).map(([english]) => english);
