import { firstTitle } from "../../core/http";
import { systemAlert } from "../../platform/systemAlert";

/** Says why the server has refused; nothing where the user has gone on meanwhile. */
export function alertFailure(reason: unknown) {
  const title = firstTitle(reason);
  if (title) systemAlert(title);
}
