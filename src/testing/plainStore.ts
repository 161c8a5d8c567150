import { configureStore } from "@reduxjs/toolkit";
import { AppReducer } from "../store";

/** The app's store without persistence and without a service. */
export const plainStore = () =>
  configureStore({
    reducer: AppReducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
