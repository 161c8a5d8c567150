import { useEffect, useState } from "react";
import { isOnline } from "../core/connectivity";
import { useAppDispatch, useAppSelector } from "../core/state";
import { certificateImage, getOffBoardingCertificate } from "./certificate";

/** The certificate of somebody who has finished the programme. */
export function useCertificate(isDue: boolean) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const held = useAppSelector(certificateImage);
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isDue || !online) return;
    const settled = () => setSettled(true);
    dispatch(getOffBoardingCertificate()).then(settled, settled);
  }, [dispatch, isDue, online]);
  const image = isDue ? held : undefined;
  return { image, isLoading: isDue && !image && online && !isSettled };
}
export type Certificate = ReturnType<typeof useCertificate>;
