import { modelName } from "expo-device";

export const device = { modelName };
