/** A file as a part of a form upload. React Native reads the content from the file's URI. */
export async function filePart(address: string, name: string, type: string): Promise<Blob> {
  return { uri: address, name, type } as unknown as Blob;
}
