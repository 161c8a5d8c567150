/** The bundler turns a required picture into a reference to it; in tests its path does that job. */
import { createRequire } from "node:module";

const { extensions } = createRequire(import.meta.url);
extensions[".svg"] = (module, path) => {
  module.exports = path;
};
