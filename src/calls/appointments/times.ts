import dayjs from "dayjs";

/** The next multiple of `step` minutes, always later than now. */
export const getNextValidTime = (step: number, now = new Date()) =>
  dayjs(now)
    .add(step - (now.getMinutes() % step), "minute")
    .toDate();

// Each locale abbreviates only the time zones of its own region.
const locales = ["en-GB", "en-US", "en-AU", "en-CA", "en-IN", "en-ZA", "en-NZ"];

/** The abbreviation of the phone's time zone at this moment: "BST", or an offset such as "+03" if there is none. */
function zoneAbbreviation(moment: Date): string {
  const nameIn = (locale: string) =>
    new Intl.DateTimeFormat(locale, { timeZoneName: "short" }).format(moment).split(" ").at(-1) ?? "";
  const name = locales.map(nameIn).find((each) => /^[A-Z]{3,5}$/.test(each));
  if (name) return name;
  const ahead = -moment.getTimezoneOffset();
  const [hours, minutes] = [Math.floor(Math.abs(ahead) / 60), Math.abs(ahead) % 60];
  const digits = (part: number) => String(part).padStart(2, "0");
  return `${ahead < 0 ? "-" : "+"}${digits(hours)}${minutes ? digits(minutes) : ""}`;
}

/** The start of an appointment in the format that the server expects. */
export const sentTime = (start: Date) =>
  `${dayjs(start).format("DD/MM/YYYY HH:mm")} ${zoneAbbreviation(start)}`;

/** The start of an appointment in the format that the server returns. */
export const storedTime = (start: Date) => `${start.toISOString().slice(0, 19).replace("T", " ")} UTC`;

/** The given day at a time such as "16:30". */
export function at(day: Date, time: string): Date {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes);
}
