/** Browsers keep a call running in a background tab by themselves. */
export const callInBackground = { start() {}, stop() {} };
