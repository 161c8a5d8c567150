// Runs several real apps, each in a worker thread, for tests of conversations over broken connections.
export { buildPhone } from "./buildPhone";
export { Network } from "./Network";
export { Phone } from "./Phone";
