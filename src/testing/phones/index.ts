// Phones that run the real app, each in a thread of its own, for tests in which people meet and things break.
export { buildPhone } from "./buildPhone";
export { Network } from "./Network";
export { Phone } from "./Phone";
