import { setSideMenuItems } from "../core/project";
import { useAppSelector } from "../core/state";
import Colors from "./Colors";

/** The colour of the current project's partner, or the fallback. */
export const useProjectColour = (fallback: string = Colors.LOGO) =>
  useAppSelector((state) => setSideMenuItems(state)?.sideMenuColor) || fallback;

/** Perceived brightness of a six-digit colour, from 0 to 1. */
function lightness(colour: string): number {
  const [red = 0, green = 0, blue = 0] = channels(colour).map((channel) => (channel / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

const channels = (colour: string) =>
  /^#[0-9a-f]{6}$/i.test(colour)
    ? [1, 3, 5].map((place) => Number.parseInt(colour.slice(place, place + 2), 16))
    : [];

/** White or slate text, whichever has enough contrast on a six-digit colour. */
export const inkOn = (colour: string) => (lightness(colour) > 0.4 ? Colors.TITLE_TEXT : Colors.WHITE);

/** The colour, darkened if necessary for readable text on white. */
export function inkOf(colour: string): string {
  if (lightness(colour) <= 0.18) return colour;
  const darker = channels(colour).map((channel) => Math.floor(channel * 0.92));
  return inkOf(`#${darker.map((channel) => channel.toString(16).padStart(2, "0")).join("")}`);
}
