import { useState } from "react";
import type { CallView } from "../call/Call";

/** A tap on the other person's picture hides the controls, and the next one brings them back. */
export function useControls({ other }: CallView) {
  const [isWanted, setWanted] = useState(true);
  // The controls stay until the other person is there.
  const isAlone = other !== "here";
  return { isControlled: isWanted || isAlone, onTap: () => setWanted(isAlone || !isWanted) };
}
