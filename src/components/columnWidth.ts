import { useWindowDimensions } from "react-native";

export const widestPhone = 600;

/** A share of the window's width; on tablets no wider than it would be on a large phone. */
export const useColumnWidth = (share: number) => Math.min(useWindowDimensions().width, widestPhone) * share;
