// For logic tests: the real store and client against a local service of the test's own.
export { plainStore } from "./plainStore";
export { startApp } from "./startApp";
export { stateWith } from "./stateWith";
export { unsentText } from "./unsentText";
