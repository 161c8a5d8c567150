import { useState } from "react";
import type { CallView } from "../call/Call";

/** A tap on the other person's picture hides the controls, and the next one brings them back. */
export function useControls({ other }: CallView) {
  const [isWanted, setWanted] = useState(true);
  // Keep the controls visible until the other person is there.
  const isControlled = isWanted || other !== "here";
  return { isControlled, onTap: () => setWanted(!isControlled) };
}
