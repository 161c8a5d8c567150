const start = () => require("./src/registration");

// Libraries try out what a browser can do, and each error in a running script makes it read that script again. Until
// this one has ended, that is the whole app.
if (process.env.EXPO_OS === "web") queueMicrotask(start);
else start();
