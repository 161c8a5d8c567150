import { GlyphButton, type GlyphButtonProps } from "./GlyphButton";

interface RemoveButtonProps extends GlyphButtonProps {
  /** Of its row in the list. */
  place: number;
}

/** Takes its row off a list. The next one moves up then, and a second press must not take that one, too. */
export const RemoveButton = ({ place, ...rest }: RemoveButtonProps) => (
  <GlyphButton {...rest} shown={place} />
);
