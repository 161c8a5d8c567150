import { radius, space } from "../spacing";

/** Background and border of all framed fields. */
export const fieldFrame = {
  minHeight: 50,
  paddingHorizontal: space.m,
  borderWidth: 1,
  borderColor: "#eaeaea",
  borderRadius: radius.s,
  backgroundColor: "#fafafa",
} as const;
