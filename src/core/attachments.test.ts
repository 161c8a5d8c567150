/*
 * Runs uploads against a started app whose test service records requests and can be told how to
 * answer the next one. The tests follow a file from form to stored reply, then through renaming,
 * failure and cancellation. They check that failures reach the caller as rejections while the
 * store's shared error stays null.
 */
import { expect, test } from "vitest";
import { startApp } from "../testing";
import uploads, { fileFields, uploadAttachments, uploadFile, uploadOnce } from "./attachments";
import { Config } from "./Config";
import { Abandoned } from "./http";

test("a file is stored with its sign-in and page; a failure keeps the last one and says nothing", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const form = new FormData();
  form.append("file", new File(["hello"], "note.txt", { type: "text/plain" }));

  const reply = await dispatch(uploadAttachments(form, "channels/42"));
  expect(reply.data).toMatchObject({
    id: expect.any(String),
    filename: "note.txt",
    format: "text/plain",
    size: 5,
  });
  const { path, headers = {} } = service.requests.at(-1) ?? {};
  expect(path).toMatch(/tavora-assets\/upload$/);
  expect(headers).toMatchObject({ authorization: expect.stringContaining("Token token=") });
  expect(headers).not.toHaveProperty("project-id");
  // Browsers don't allow scripts to set the Referer header.
  if (headers.referer) expect(headers.referer).toBe(`${Config.WEB_CLIENT_URL}channels/42`);

  // The last case is a successful status without an id, which the upload action itself turns into
  // a failure. All three must reject with empty `data`.
  for (const fate of [{ status: 413, malformed: true }, { cut: true }, { status: 200, body: {} }]) {
    service.next("POST", path ?? "", fate);
    await expect(dispatch(uploadAttachments(form)), JSON.stringify(fate)).rejects.toMatchObject({ data: {} });
    // The reply of the first upload has to survive each failure.
    expect(store.getState().uploadAttachments).toMatchObject({
      fetching: false,
      uploadAttachmentsData: reply,
    });
    expect(store.getState().errorHandler.error).toBeNull();
  }
  expect(uploads(undefined, { type: "@@INIT" }).uploadAttachmentsData).toBeNull();
});

test("a file keeps the name that it has on the phone, which the server gives back encoded", async () => {
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  const reply = {
    id: "tavora-assets/upload/a.pdf",
    filename: "CV%20Si%C3%A2n.pdf",
    format: "application/pdf",
  };
  // The size arrives as text here, so that the expected number 5 shows the conversion in
  // `fileFields`.
  service.next("POST", "files/tavora-assets/upload", { status: 200, body: { ...reply, size: "5" } });
  const picked = { url: "data:,hello", filename: "CV Siân.pdf", format: "application/pdf" };
  expect(fileFields("image", await dispatch(uploadFile(picked)))).toEqual({
    image_id: reply.id,
    image_filename: "CV Siân.pdf",
    image_content_type: "application/pdf",
    image_size: 5,
  });
});

test("a cancelled upload says nothing, and the same file is then uploaded afresh", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const file = { url: "data:,hello", filename: "note.txt", format: "text/plain" };
  const uploads = () => service.requests.filter(({ path }) => path.startsWith("files")).length;
  const controller = new AbortController();
  // Without a reply the upload stays pending, so the abort below meets a running request.
  service.next("POST", "files", { noReply: true });
  const sending = dispatch(uploadOnce(file, undefined, { controller }));
  // Waits until the request has arrived; aborted sooner, it might not be counted below.
  await expect.poll(uploads).toBe(1);
  // The reason's class matters: `uploadOnce` stays silent for `Abandoned`, but shows an error for
  // other aborts.
  controller.abort(new Abandoned());
  await expect(sending).rejects.toBeInstanceOf(Abandoned);
  // The cancelled upload has left the cache, so this sends a second request.
  await dispatch(uploadOnce(file));
  // Cancelled at the moment of its arrival.
  await expect(dispatch(uploadOnce(file, undefined, { controller }))).rejects.toBeInstanceOf(Abandoned);
  // The call above reused the finished upload, but its aborted controller made it throw and clear
  // the cache. This is therefore the third request.
  await dispatch(uploadOnce(file));
  expect(uploads()).toBe(3);
  expect(store.getState().errorHandler.error).toBeNull();
});
