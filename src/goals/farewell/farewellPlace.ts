import { resetStackAndNavigate } from "../../core/navigation";
import { projectUserId } from "../../core/project";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

/** The pages of a mentee's farewell that home leads back to. */
type Page = "RecapScreenStack" | "GoodByeMentee" | "CertificateScreen";

/** How far the user has come with it. Without a page it is over. */
export const keepFarewellPlace =
  (page?: Page): Thunk<Promise<void>> =>
  async (_, getState) => {
    const id = String(projectUserId(getState()));
    const { [id]: _before, ...others } = (await deviceStorage.read("FAREWELLS")) ?? {};
    await deviceStorage.write("FAREWELLS", page ? { ...others, [id]: page } : others);
  };

export const goOnWithFarewell =
  (page: Page): Thunk =>
  (dispatch) => {
    dispatch(keepFarewellPlace(page));
    resetStackAndNavigate(page);
  };

/** Where the user was called away from it, or where the phone has ended the app. */
export const farewellPlace = (): Thunk<Promise<Page | undefined>> => async (_, getState) =>
  (await deviceStorage.read("FAREWELLS"))?.[String(projectUserId(getState()))];
