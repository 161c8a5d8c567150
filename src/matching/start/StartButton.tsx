import type { ComponentProps } from "react";
import { MainButton } from "../../components";
import { useColumnWidth } from "../../components/columnWidth";

/** Fixed width, so that buttons below each other match. */
export function StartButton(props: ComponentProps<typeof MainButton>) {
  const width = useColumnWidth(0.7);
  return <MainButton {...props} style={{ width }} />;
}
