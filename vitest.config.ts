import { defineConfig } from "vitest/config";

// The logic tests run the app's own modules on Node, in their browser form: `.web.ts` twins come first.
export default defineConfig({
  resolve: {
    alias: { "react-native": "react-native-web" },
    extensions: [".web.tsx", ".web.ts", ".tsx", ".ts", ".web.js", ".js", ".json"],
  },
  define: { __DEV__: "true" },
  test: {
    include: ["src/**/*.test.{ts,tsx}", "service/**/*.test.ts", "tools/**/*.test.ts"],
    setupFiles: ["tools/picturesInTests.ts"],
    // These ask for "react-native" themselves and must find its browser form too.
    server: { deps: { inline: [/@react-(native|navigation)/] } },
  },
});
