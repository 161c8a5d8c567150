import { onTestFinished } from "vitest";
import { DEMONSTRATION_PASSWORD, startService } from "../../service/index.ts";
import { completeSignIn, signIn } from "../accounts/data";
import { Config } from "../core/Config";
import { createStore } from "../store";

/** A service and an app that talks to it; both end with the test. */
export async function startApp({ signedInAs }: { signedInAs?: string } = {}) {
  const service = await startService({ port: 0 });
  onTestFinished(() => service.close());
  Object.assign(Config, service.config);

  localStorage.clear();
  const { store, persistor } = createStore();
  await persistor.restored;
  if (signedInAs) {
    const credentials = {
      email_or_phone_number: `${signedInAs}@example.org`,
      password: DEMONSTRATION_PASSWORD,
    };
    await completeSignIn(await store.dispatch(signIn(credentials)));
  }
  return { service, store, persistor, dispatch: store.dispatch };
}
