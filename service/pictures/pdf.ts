/*
 * Writes one-page PDF files by hand, either with text or with a picture. Both ways prepare a
 * content stream and one resource, a font or an image, and `onePage` wraps them in the fixed set
 * of objects a reader needs. The file is built as a string with one character per byte, so string
 * lengths serve as byte lengths and offsets until the latin1 conversion at the end.
 */
import { deflateSync } from "node:zlib";
import { rowsOf, type Sheet } from "./png.ts";

/** An A4 page with a heading and lines of text. */
export function pdf(title: string, lines: string[]): Buffer {
  // Characters outside printable ASCII become question marks, then backslashes and brackets are
  // escaped, since brackets delimit a PDF string. "Café (1)" becomes "Caf? \(1\)".
  const escaped = (text: string) => text.replace(/[^ -~]/g, "?").replace(/[\\()]/g, "\\$&");
  // `Td` moves relative to the start of the previous line: the title sits at 740, the first line
  // at 740 - 24 - 22 = 694.
  const content = [
    "BT /F1 28 Tf 60 740 Td",
    `(${escaped(title)}) Tj /F1 14 Tf 0 -24 Td`,
    ...lines.map((line) => `0 -22 Td (${escaped(line)}) Tj`),
    "ET",
  ].join("\n");
  const font = "/Font << /F1 5 0 R >>";
  return onePage([595, 842], content, font, "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>");
}

/** A page with a full-size picture. */
export function pictureAsPdf({ width, height, drawing }: Sheet): Buffer {
  // PDF's predictor 15 expects PNG rows with their leading filter byte, so the same raw data fits
  // both formats.
  const pixels = deflateSync(rowsOf({ width, height, drawing })).toString("latin1");
  // The width is fixed and the height keeps the proportions: 1200 by 840 pixels give 842 by 589
  // points.
  const [pageWidth, pageHeight] = [842, Math.round((842 * height) / width)];
  const format = [
    `<< /Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB`,
    `/BitsPerComponent 8 /Filter /FlateDecode /DecodeParms << /Predictor 15 /Colors 3 /Columns ${width} >>`,
    `/Length ${pixels.length} >>\nstream\n${pixels}\nendstream`,
  ].join(" ");
  // An image fills a unit square, which this matrix stretches over the page.
  const content = `${pageWidth} 0 0 ${pageHeight} 0 0 cm /Picture Do`;
  return onePage([pageWidth, pageHeight], content, "/XObject << /Picture 5 0 R >>", format);
}

/** `resource`: an object used by the page's content, under its name in `resources`. */
function onePage([width, height]: [number, number], content: string, resources: string, resource: string) {
  // The position in this array is the object's number, and the references such as `4 0 R` rely on
  // it. The resource must stay fifth.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents 4 0 R /Resources << ${resources} >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    resource,
  ];
  let file = "%PDF-1.4\n";
  // Notes where each object begins before appending it. Entries of the table must be exactly 20
  // bytes long, hence the padding and the space before the line break.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, "0")} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}`;
  // `file` does not contain the table yet, so its length is the offset at which the table starts.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, "latin1");
}
