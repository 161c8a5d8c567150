import type { FileContent } from "./files";

async function read(address: string): Promise<Blob> {
  // Timeout for servers that don't respond: phones have one built in, `fetch` in browsers doesn't.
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

/** Browsers can only save a file as a download. They handle name conflicts and show the file themselves. */
export const files = {
  size: (_address: string): number | undefined => undefined,
  /** Blob URLs of picked files become invalid when the page is closed. */
  exists: (_address: string): boolean => false,
  isTaken: () => false,
  async save(name: string, content: FileContent): Promise<string> {
    const source =
      "address" in content ? content.address : `data:application/octet-stream;base64,${content.base64}`;
    const address = URL.createObjectURL(await read(source));
    download(name, address);
    // The browser reads the file asynchronously: revoke the URL later.
    setTimeout(() => URL.revokeObjectURL(address), 60_000);
    return address;
  },
  copy: async (address: string) => address,
  preview: nothing,
  share: nothing,
};
