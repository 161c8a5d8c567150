/**
 * Reads the content at the address into a named File, whose type falls back to the fetched one.
 */
export async function filePart(address: string, name: string, type: string): Promise<Blob> {
  const content = await (await fetch(address)).blob();
  return new File([content], name, { type: type || content.type });
}
