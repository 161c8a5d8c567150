import { onTestFinished } from "vitest";
import { DEMONSTRATION_PASSWORD, startService } from "../../service/index.ts";
import { completeSignIn, signIn } from "../accounts/data";
import { Config } from "../core/Config";
import { deviceStorage, forgetEarlierInstallation } from "../core/storage";
import { createStore } from "../store";

/** What the app does when its code is loaded, on whatever the device holds. */
async function load() {
  const { store, persistor } = createStore({ after: forgetEarlierInstallation() });
  await persistor.restored;
  return { store, persistor, dispatch: store.dispatch };
}

/** A service and, on an empty device, an app that talks to it; both end with the test. */
export async function startApp({ signedInAs }: { signedInAs?: string } = {}) {
  const service = await startService({ port: 0 });
  onTestFinished(() => service.close());
  Object.assign(Config, service.config);

  await deviceStorage.clear();
  localStorage.clear();
  const app = await load();
  if (signedInAs) {
    const credentials = {
      email_or_phone_number: `${signedInAs}@example.org`,
      password: DEMONSTRATION_PASSWORD,
    };
    await completeSignIn(await app.dispatch(signIn(credentials)));
  }
  /** The app is closed and opened again. */
  const restart = async () => {
    await app.persistor.save();
    return load();
  };
  return { service, ...app, restart };
}
