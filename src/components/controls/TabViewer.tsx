/*
 * Puts two pages under the fixed keys "first" and "second", so the tabs stay distinct even if both
 * titles are equal.
 */
import type { ReactNode } from "react";
import { Tabs } from "./Tabs";

interface TabViewerProps {
  title1: string;
  title2: string;
  page1: ReactNode;
  page2: ReactNode;
}

/** `Tabs` with two pages and internal state. */
export const TabViewer = ({ title1, title2, page1, page2 }: TabViewerProps) => (
  <Tabs
    tabs={[
      { key: "first", title: title1, page: page1 },
      { key: "second", title: title2, page: page2 },
    ]}
  />
);
