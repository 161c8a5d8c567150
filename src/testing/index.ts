// For logic tests: the real store and HTTP client with a local service for each test.
export { breakAfterPost } from "./breakAfterPost";
export { plainStore } from "./plainStore";
export { startApp } from "./startApp";
export { stateWith } from "./stateWith";
export { unsentText } from "./unsentText";
