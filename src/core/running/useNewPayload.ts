import { useEffect, useRef } from "react";

/**
 * Runs `act` when the store receives a new document while the screen is mounted. Ignores a stale document from an
 * earlier visit.
 */
export function useNewPayload<Payload>(payload: Payload | null, act: (payload: Payload) => void) {
  const seen = useRef(payload);
  useEffect(() => {
    if (payload === seen.current) return;
    seen.current = payload;
    if (payload) act(payload);
  });
}
