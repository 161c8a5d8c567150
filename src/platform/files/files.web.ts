import type { FileContent } from "./files";

async function read(address: string): Promise<Blob> {
  // Phones give up by themselves on a server that doesn't answer.
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), 60_000);
  const reply = await fetch(address, { signal: patience.signal });
  clearTimeout(timer);
  if (!reply.ok) throw new Error(`no file at ${address}: ${reply.status}`);
  return reply.blob();
}

function download(name: string, address: string) {
  const link = document.createElement("a");
  link.download = name;
  link.href = address;
  link.click();
}

const nothing = async () => undefined;

/** A browser has one way to save a file: as a download, which it names and shows by itself. */
export const files = {
  size: (_address: string): number | undefined => undefined,
  /** An address of a picked file ends with the page that has given it. */
  exists: (_address: string): boolean => false,
  isTaken: () => false,
  async save(name: string, content: FileContent): Promise<string> {
    const source =
      "address" in content ? content.address : `data:application/octet-stream;base64,${content.base64}`;
    const address = URL.createObjectURL(await read(source));
    download(name, address);
    // The browser reads the file after this turn.
    setTimeout(() => URL.revokeObjectURL(address), 60_000);
    return address;
  },
  preview: nothing,
  share: nothing,
};
