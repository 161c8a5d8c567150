/*
 * Turns a drawing into a PNG file. `rowsOf` samples the drawing once per pixel into raw rows,
 * which `png` compresses and wraps in the chunks of the format; the raw rows can also be used
 * without that wrapping.
 */
import { crc32, deflateSync } from "node:zlib";

/**
 * Channels run from 0 to 255. Fractions are allowed and are cut off when stored as bytes.
 */
export type Colour = [red: number, green: number, blue: number];
/** Returns the colour at a point. Coordinates are from 0 to 1. */
export type Drawing = (x: number, y: number) => Colour;
export type Sheet = { width: number; height: number; drawing: Drawing };

/** PNG's raw data: each row begins with its filter type, 0 for none. */
export function rowsOf({ width, height, drawing }: Sheet): Buffer {
  const rows = Buffer.alloc(height * (width * 3 + 1));
  for (let y = 0, at = 0; y < height; y++) {
    // Skips the filter byte, which `alloc` has already set to 0.
    at++;
    for (let x = 0; x < width; x++) {
      // Samples the middle of the pixel: with a width of 4, x is 0.125, 0.375, 0.625 and 0.875.
      for (const part of drawing((x + 0.5) / width, (y + 0.5) / height)) rows[at++] = part;
    }
  }
  return rows;
}

export function png(sheet: Sheet): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(sheet.width, 0);
  header.writeUInt32BE(sheet.height, 4);
  // The last three bytes stay 0: standard compression, standard filtering, no interlacing.
  header.set([8, 2], 8); // 8 bits per channel, RGB
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(rowsOf(sheet))),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

/**
 * The length counts the data alone, while the checksum also covers the chunk's name.
 */
function chunk(name: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name, "ascii"), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(named));
  return Buffer.concat([length, named, sum]);
}
