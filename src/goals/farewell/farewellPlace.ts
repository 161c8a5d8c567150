import { resetStackAndNavigate } from "../../core/navigation";
import { projectUserId } from "../../core/project";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

/** The pages of the mentee's farewell that can be resumed. */
export type Page = "RecapScreenStack" | "GoodByeMentee" | "CertificateScreen";

/** Saves the current page on the device. Without a page, the farewell is finished. */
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

/** The page to resume after an interruption or a restart. */
export const farewellPlace = (): Thunk<Promise<Page | undefined>> => async (_, getState) =>
  (await deviceStorage.read("FAREWELLS"))?.[String(projectUserId(getState()))];
