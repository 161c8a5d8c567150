const start = () => require("./src/registration");

// Libraries try out what a browser can do. While it is inspected, as in every test, each of their errors makes it read
// the running script again. Until this one has ended, that is the whole app.
if (process.env.EXPO_OS === "web") queueMicrotask(start);
else start();
