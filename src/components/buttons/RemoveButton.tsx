import { useSettled } from "../../core/running";
import { GlyphButton, type GlyphButtonProps } from "./GlyphButton";

interface RemoveButtonProps extends GlyphButtonProps {
  /** Of its row in the list. */
  place: number;
}

/** Takes its row off a list. The next one moves up then, and a second press must not take that one, too. */
export function RemoveButton({ place, style, ...rest }: RemoveButtonProps) {
  const isSettled = useSettled(place);
  return <GlyphButton {...rest} style={[style, !isSettled && { pointerEvents: "none" }]} />;
}
