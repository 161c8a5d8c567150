import { onTestFinished } from "vitest";
import { DEMONSTRATION_PASSWORD, startService } from "../../service/index.ts";
import { completeSignIn, signIn } from "../accounts/data";
import { Config } from "../core/Config";
import { deviceStorage, forgetEarlierInstallation } from "../core/storage";
import { type AppDispatch, createStore } from "../store";

type App = ReturnType<typeof createStore> & { dispatch: AppDispatch; restart(): Promise<App> };

/** What the app does when its code is loaded, on whatever the device holds. */
async function load(onSaveFailure?: () => void): Promise<App> {
  const { store, persistor } = createStore({ after: forgetEarlierInstallation(), onSaveFailure });
  onTestFinished(() => persistor.close());
  await persistor.restored;
  /** The app is closed and opened again. */
  const restart = async (): Promise<App> => {
    await persistor.close();
    return load();
  };
  return { store, persistor, dispatch: store.dispatch, restart };
}

interface Options {
  /** A first name of the demonstration people, in lower case. */
  signedInAs?: string;
  onSaveFailure?: () => void;
}

/** A service and, on an empty device, an app that talks to it; both end with the test. */
export async function startApp({ signedInAs, onSaveFailure }: Options = {}) {
  const service = await startService({ port: 0 });
  onTestFinished(() => service.close());
  Object.assign(Config, service.config);

  await deviceStorage.clear();
  localStorage.clear();
  const app = await load(onSaveFailure);
  if (signedInAs) {
    const credentials = {
      email_or_phone_number: `${signedInAs}@example.org`,
      password: DEMONSTRATION_PASSWORD,
    };
    await app.dispatch(completeSignIn(await app.dispatch(signIn(credentials))));
  }
  return { service, ...app };
}
