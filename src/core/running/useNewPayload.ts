import { useEffect, useRef } from "react";

/** Acts when the store gets another document while the screen is there, never on one from an earlier visit. */
export function useNewPayload<Payload>(payload: Payload | null, act: (payload: Payload) => void) {
  const seen = useRef(payload);
  useEffect(() => {
    if (payload === seen.current) return;
    seen.current = payload;
    if (payload) act(payload);
  });
}
