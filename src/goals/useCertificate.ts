import { useCallback, useState } from "react";
import { isOnline } from "../core/connectivity";
import { useOnVisit } from "../core/navigation";
import { useAppDispatch, useAppSelector } from "../core/state";
import { certificateImage, getOffBoardingCertificate } from "./certificate";

/** Loads the certificate. Retries at each visit until it is available. */
export function useCertificate(isDue: boolean) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(certificateImage);
  const isMissing = useAppSelector(isOnline) && isDue && !held;
  const [stage, setStage] = useState<"busy" | "loaded" | "failed">("busy");
  const load = useCallback(
    () =>
      dispatch(getOffBoardingCertificate()).then(
        () => setStage("loaded"),
        () => setStage("failed"),
      ),
    [dispatch],
  );
  useOnVisit(
    useCallback(() => {
      if (isMissing) load();
    }, [isMissing, load]),
  );
  const retry = () => {
    setStage("busy");
    load();
  };
  return {
    image: isDue ? held : undefined,
    isLoading: isMissing && stage === "busy",
    failed: isMissing && stage === "failed",
    retry,
  };
}
export type Certificate = ReturnType<typeof useCertificate>;
