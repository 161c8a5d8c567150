/** A browser's page goes on by itself. */
export const callInBackground = { start() {}, stop() {} };
