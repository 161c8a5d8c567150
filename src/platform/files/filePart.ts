/** A file as a part of a form upload. React Native reads the content from the file's URI. */
export async function filePart(address: string, name: string, type: string): Promise<Blob> {
  // Some of Android's file apps report no type, and React Native refuses to send a part without one.
  return { uri: address, name, type: type || "application/octet-stream" } as unknown as Blob;
}
