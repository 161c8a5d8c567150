import { radius, space } from "../spacing";

/** The ground and edge of every field that has a frame. */
export const fieldFrame = {
  minHeight: 50,
  paddingHorizontal: space.m,
  borderWidth: 1,
  borderColor: "#eaeaea",
  borderRadius: radius.s,
  backgroundColor: "#fafafa",
} as const;
