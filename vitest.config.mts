import { defineConfig } from "vitest/config";

// The logic tests run the app's own modules on Node, in their browser form: `.web.ts` twins come first.
export default defineConfig({
  resolve: {
    alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
    extensions: [".web.tsx", ".web.ts", ".tsx", ".ts", ".web.js", ".js", ".json"],
  },
  ssr: { resolve: { mainFields: ["browser", "module", "main"] } },
  define: { __DEV__: "true" },
  test: {
    include: ["src/**/*.test.{ts,tsx}", "service/**/*.test.ts", "tools/**/*.test.ts"],
    // The apps in them talk to a real service. On a busy machine, beside the bundles, that takes its time.
    testTimeout: 60_000,
    setupFiles: ["src/testing/browser.ts", "tools/picturesInTests.ts"],
    // These import `react-native`, which only the alias above makes runnable here.
    server: { deps: { inline: [/react-native/, /@react-navigation/, /expo/] } },
  },
});
