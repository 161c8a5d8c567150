import { onTestFinished } from "vitest";
import { DEMONSTRATION_PASSWORD, startService } from "../../service/index.ts";
import { completeSignIn, signIn } from "../accounts/data";
import { Config } from "../core/Config";
import { deviceStorage, forgetEarlierInstallation } from "../core/storage";
import { type AppDispatch, createStore } from "../store";

type App = ReturnType<typeof createStore> & { dispatch: AppDispatch; restart(): Promise<App> };

/** Loads the app's code, with whatever the device has stored. */
async function load(onSaveFailure?: () => void): Promise<App> {
  const { store, persistor } = createStore({ after: forgetEarlierInstallation(), onSaveFailure });
  onTestFinished(() => persistor.close());
  await persistor.restored;
  /** Simulates closing and reopening the app. */
  const restart = async (): Promise<App> => {
    await persistor.close();
    return load();
  };
  return { store, persistor, dispatch: store.dispatch, restart };
}

interface Options {
  /** First name of a person in the demonstration data, in lower case. */
  signedInAs?: string;
  onSaveFailure?: () => void;
}

/** Starts a service and an app with an empty device. Both are cleaned up after the test. */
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
