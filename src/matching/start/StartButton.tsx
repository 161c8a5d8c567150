import type { ComponentProps } from "react";
import { MainButton } from "../../components";
import { useColumnWidth } from "../../components/columnWidth";

/** The way on from a start page; several below one another are equally wide. */
export function StartButton(props: ComponentProps<typeof MainButton>) {
  const width = useColumnWidth(0.7);
  return <MainButton {...props} style={{ width }} />;
}
