// Whatever comes from outside passes through here, so that everything behind it can trust its types.
export { cleaned } from "./cleaned";
