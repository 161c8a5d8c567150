import { version } from "../../package.json";

export const appVersion: string | null = version;
