/** A file on the phone as a part of a form: the phone's own client reads it from its address. */
export async function filePart(address: string, name: string, type: string): Promise<Blob> {
  return { uri: address, name, type } as unknown as Blob;
}
