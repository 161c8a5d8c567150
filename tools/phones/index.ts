// `npm run phones`: runs the Android and iOS bundles on fake phones. See README.md in this folder.
import { parseArgs } from "node:util";
import { type PhoneSize, phoneSizes } from "../phoneSizes.ts";
import { run } from "../run.ts";
import { type Order, order as usual } from "./order.ts";

const usage = `npm run phones -- [PATTERN] [--both] [--size ${Object.keys(phoneSizes).join("|")}] [--letters 2]
Runs all checks, or those whose names match the pattern. Each screen runs on one platform, with --both on both.`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    both: { type: "boolean", default: usual.both },
    size: { type: "string", default: usual.size },
    letters: { type: "string", default: String(usual.letters) },
    help: { type: "boolean", default: false },
  },
});
const order: Order = { both: values.both, size: values.size as PhoneSize, letters: Number(values.letters) };
// `Number` turns a word into NaN, which is refused here just like 0, as is a size that
// `phoneSizes` lacks. Only a request for help exits with 0.
if (values.help || !order.letters || !(order.size in phoneSizes)) {
  console.log(usage);
  process.exit(values.help ? 0 : 1);
}

// Several patterns become alternatives: `calls flows` is searched as `calls|flows`. Without any,
// "." matches every name.
await run("playwright", ["test", "--config", import.meta.dirname, "--grep", positionals.join("|") || "."], {
  env: { PHONES: JSON.stringify(order) },
  shown: true,
}).catch(() => {
  // Sets the code without exiting at once, so that output still under way can be finished.
  process.exitCode = 1;
});
