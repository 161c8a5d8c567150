import { configureStore } from "@reduxjs/toolkit";
import { AppReducer } from "../store";

/** Every slice of the app, without a device that keeps them and without a service. */
export const plainStore = () =>
  configureStore({
    reducer: AppReducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
