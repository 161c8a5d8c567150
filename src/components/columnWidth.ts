import { useWindowDimensions } from "react-native";

export const widestPhone = 600;

/** A fraction of the window's width, limited on tablets to that of a large phone. */
export const useColumnWidth = (share: number) => Math.min(useWindowDimensions().width, widestPhone) * share;
