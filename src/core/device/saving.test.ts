import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { startApp } from "../../testing";
import { Config } from "../Config";
import { onToast } from "../messages";
import { safeFileName } from "./fileNames";
import { handleDownload, saveAttachment, saveToPhone } from "./index";

describe("a name as others gave it", () => {
  test.each([
    ["report.final.pdf", "report.final.pdf"],
    ["../../etc/pass wd", "_.._etc_pass wd"],
    [".hidden", "hidden"],
    ["Llythyr i Siân (2).docx", "Llythyr i Siân (2).docx"],
    ["fake\u202egnp.exe", "fake_gnp.exe"],
    ["a:b*c?.png", "a_b_c_.png"],
    [`${"x".repeat(300)}.pdf`, `${"x".repeat(80)}.pdf`],
    ["", "file"],
  ])("%j is saved as %j", (name, saved) => {
    expect(safeFileName(name)).toBe(saved);
  });
});

describe("saving", () => {
  let downloads: { name: string; address: string }[];
  let toasts: string[];
  let stopListening: () => void;

  beforeEach(() => {
    [downloads, toasts] = [[], []];
    stopListening = onToast(({ text }) => toasts.push(text));
    const createElement = () => ({
      download: "",
      href: "",
      click() {
        downloads.push({ name: this.download, address: this.href });
      },
    });
    vi.stubGlobal("document", { createElement });
  });
  afterEach(() => {
    stopListening();
    vi.unstubAllGlobals();
  });
  const saved = async () => (await fetch(downloads[0]?.address ?? "")).text();

  test("an attachment keeps its name and content", async () => {
    await startApp();
    const attachment_id = "tavora-assets/upload/picture-lighthouse.png";
    expect(await saveAttachment({ attachment_id, attachment_filename: "my.picture.png" })).toBe(true);
    expect(downloads[0]?.name).toBe("my.picture.png");
    expect(await saved()).toBe(await (await fetch(Config.IMAGE_SERVER_CDN + attachment_id)).text());
    expect(toasts).toEqual(["File Downloaded Successfully!"]);
  });

  test("a missing file is a failure, not a saved error page", async () => {
    await startApp();
    expect(await saveAttachment({ attachment_id: "nowhere/at-all", attachment_filename: "a.pdf" })).toBe(
      false,
    );
    expect(await saveAttachment({})).toBe(false);
    expect(await saveToPhone({ name: "a.png", content: { base64: "?" }, failure: "Oh no" })).toBe(false);
    expect(downloads).toEqual([]);
    expect(toasts).toEqual(["Error in Downloading file", "Error in Downloading file", "Oh no"]);
  });

  test("a certificate is named after the moment; an empty one does nothing", async () => {
    vi.useFakeTimers({ toFake: ["Date"], now: new Date("2024-05-01T10:20:30.123Z") });
    await handleDownload("");
    await handleDownload(btoa("certificate"));
    vi.useRealTimers();
    expect(downloads.map(({ name }) => name)).toEqual(["tavora_certificate_20240501T102030123Z.png"]);
    expect(await saved()).toBe("certificate");
    expect(toasts).toHaveLength(1);
  });
});
