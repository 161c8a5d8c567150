// Lazy loading: `require` evaluates a feature's code when one of its screens is first opened, which keeps the cold
// start short.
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
