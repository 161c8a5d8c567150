import { GlyphButton, type GlyphButtonProps } from "./GlyphButton";

interface RemoveButtonProps extends GlyphButtonProps {
  /** Index of the row. */
  place: number;
}

/** Removes a row from a list. The next row moves up, and a double press must not remove it too. */
export const RemoveButton = ({ place, ...rest }: RemoveButtonProps) => (
  <GlyphButton {...rest} shown={place} />
);
