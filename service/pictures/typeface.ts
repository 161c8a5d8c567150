/**
 * Reads glyphs straight from the bytes of a TrueType file. The constructor notes where each table
 * starts, and the methods then compute positions inside those tables on demand. A caller first
 * turns a letter into a glyph index, then asks for that glyph's width and outlines, both in font
 * units with y pointing up. Composite glyphs are resolved by recursion into simple ones, so
 * callers get plain lists of points in either case.
 */
type Point = { x: number; y: number; isCorner: boolean };
export type Outline = Point[];

/** A minimal TrueType parser for writing a name: glyph index, width and outlines. */
export class Typeface {
  readonly unitsPerEm: number;
  #file: Buffer;
  #tables = new Map<string, number>();

  constructor(file: Buffer) {
    this.#file = file;
    // The directory follows a 12-byte header and has 16 bytes per table: the name comes first, the
    // offset at byte 8.
    for (let at = 12; at < 12 + file.readUInt16BE(4) * 16; at += 16) {
      this.#tables.set(file.toString("latin1", at, at + 4), file.readUInt32BE(at + 8));
    }
    this.unitsPerEm = file.readUInt16BE(this.#table("head") + 18);
  }

  #table = (name: string) => this.#tables.get(name) ?? 0;

  /** The glyph's index; 0 is the box for missing characters. */
  glyphOf(letter: string): number {
    const [file, code, cmap] = [this.#file, letter.codePointAt(0) ?? 0, this.#table("cmap")];
    for (let at = cmap + 4; at < cmap + 4 + file.readUInt16BE(cmap + 2) * 8; at += 8) {
      const map = cmap + file.readUInt32BE(at + 4);
      // Only format 4 is read, which maps 16-bit codes by segments. Characters beyond that range
      // end up as glyph 0.
      if (file.readUInt16BE(map) !== 4) continue;
      // Twice the number of segments, which is the length in bytes of each of the parallel arrays
      // that follow.
      const size = file.readUInt16BE(map + 6);
      for (let end = map + 14; end < map + 14 + size; end += 2) {
        // Segments are sorted by their last code, so the first one that ends at or after the code
        // is the only candidate.
        if (file.readUInt16BE(end) < code) continue;
        // The array of first codes follows the last codes and two bytes of padding.
        const start = end + size + 2;
        const [first, delta] = [file.readUInt16BE(start), file.readUInt16BE(start + size)];
        const range = file.readUInt16BE(start + 2 * size);
        if (code < first) return 0;
        // A range offset counts from its own position in the file, hence the address built on
        // `start + 2 * size`. Without an offset, the code itself is the base.
        const glyph = range ? file.readUInt16BE(start + 2 * size + range + 2 * (code - first)) : code;
        // The delta is added modulo 65536: code 65 with delta 65507 gives 65572, which wraps to
        // glyph 36. A 0 from the glyph array stays 0.
        return glyph && (glyph + delta) & 0xffff;
      }
    }
    return 0;
  }

  widthOf(glyph: number): number {
    // Glyphs after the last full entry share its width, as in fonts with equally wide letters.
    const last = this.#file.readUInt16BE(this.#table("hhea") + 34) - 1;
    return this.#file.readUInt16BE(this.#table("hmtx") + Math.min(glyph, last) * 4);
  }

  outlinesOf(glyph: number): Outline[] {
    const file = this.#file;
    const isLong = file.readUInt16BE(this.#table("head") + 50) === 1;
    // The short format stores half the offset.
    const place = (index: number) =>
      isLong
        ? file.readUInt32BE(this.#table("loca") + index * 4)
        : file.readUInt16BE(this.#table("loca") + index * 2) * 2;
    // Equal offsets mean a glyph without an outline, such as a space.
    if (place(glyph) === place(glyph + 1)) return [];
    const start = this.#table("glyf") + place(glyph);
    const count = file.readInt16BE(start);
    // A negative count marks a composite glyph. The 10 bytes skipped are the count and the
    // bounding box.
    return count < 0 ? this.#composed(start + 10) : this.#simple(start + 10, count);
  }

  /** Composite glyphs: a letter and its accent, each with an offset. */
  #composed(at: number): Outline[] {
    const file = this.#file;
    const flags = file.readUInt16BE(at);
    const [isWide, isLast] = [flags & 1, !(flags & 32)];
    const x = isWide ? file.readInt16BE(at + 4) : file.readInt8(at + 4);
    const y = isWide ? file.readInt16BE(at + 6) : file.readInt8(at + 5);
    const part = this.outlinesOf(file.readUInt16BE(at + 2)).map((outline) =>
      outline.map((point) => ({ ...point, x: point.x + x, y: point.y + y })),
    );
    // The size of optional scale values, which must be stepped over to find the next part.
    const scale = flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0;
    return isLast ? part : [...part, ...this.#composed(at + (isWide ? 8 : 6) + scale)];
  }

  #simple(at: number, count: number): Outline[] {
    const file = this.#file;
    // The file stores the index of each contour's last point; adding 1 gives an exclusive end for
    // `slice`.
    const ends = Array.from({ length: count }, (_, index) => file.readUInt16BE(at + index * 2) + 1);
    let next = at + count * 2;
    // Skips the hinting instructions, preceded by their length.
    next += 2 + file.readUInt16BE(next);
    const total = ends.at(-1) ?? 0;
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = file.readUInt8(next++);
      // Bit 8 announces a byte that says how many more times the flag repeats.
      flags.push(...Array(flag & 8 ? file.readUInt8(next++) + 1 : 1).fill(flag));
    }
    /** Coordinates are stored as differences to the previous point, in one byte, two bytes or none. */
    const coordinates = (isShort: number, isSame: number) => {
      let value = 0;
      return flags.map((flag) => {
        // For a one-byte difference, the second bit is the sign. Otherwise it means that the
        // coordinate is unchanged and takes no bytes.
        if (flag & isShort) value += file.readUInt8(next++) * (flag & isSame ? 1 : -1);
        else if (!(flag & isSame)) {
          value += file.readInt16BE(next);
          next += 2;
        }
        return value;
      });
    };
    // All x values precede the y values in the file and both calls advance `next`, so this order
    // matters.
    const [xs, ys] = [coordinates(2, 16), coordinates(4, 32)];
    const points = flags.map((flag, index) => ({
      x: xs[index] ?? 0,
      y: ys[index] ?? 0,
      isCorner: (flag & 1) === 1,
    }));
    return ends.map((end, index) => points.slice(ends[index - 1] ?? 0, end));
  }
}
