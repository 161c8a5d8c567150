/** Tests run without the bundler, which normally resolves `require` of a picture: use its path instead. */
import { createRequire } from "node:module";

const { extensions } = createRequire(import.meta.url);
extensions[".svg"] = (module, path) => {
  module.exports = path;
};
