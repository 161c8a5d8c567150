// `require` in place of imports: a feature's screens are read when one of them is first opened, so that
// starting the app does not pay for them.
export const accounts = () => require("../../accounts") as typeof import("../../accounts");
export const achievements = () => require("../../achievements") as typeof import("../../achievements");
export const community = () => require("../../community") as typeof import("../../community");
export const activities = () => require("../../activities") as typeof import("../../activities");
export const calls = () => require("../../calls") as typeof import("../../calls");
export const goals = () => require("../../goals") as typeof import("../../goals");
export const knowledge = () => require("../../knowledge") as typeof import("../../knowledge");
export const landing = () => require("../../landing") as typeof import("../../landing");
export const profile = () => require("../../profile") as typeof import("../../profile");
export const matching = () => require("../../matching") as typeof import("../../matching");
export const messaging = () => require("../../messaging") as typeof import("../../messaging");
