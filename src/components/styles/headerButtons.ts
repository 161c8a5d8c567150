/*
 * Styles that centre small header icons within larger press areas.
 */
import { touchSize } from "../spacing";
import { sheet, startWindow } from "./sheet";

/**
 * On a window 500 high, 8% gives only 40, which `minHeight` raises to 44.
 */
const touchArea = {
  width: 50,
  height: startWindow.height * 0.08,
  minHeight: touchSize,
  alignItems: "center",
  justifyContent: "center",
} as const;

export const headerButtons = sheet({
  menuContainer: touchArea,
  videoMenuContainer: touchArea,
  menuStyle: { width: 22, height: 22 },
  notificationButton: { width: touchSize, height: touchSize, alignItems: "center", justifyContent: "center" },
  certificate: { width: 30, height: 30 },
});
