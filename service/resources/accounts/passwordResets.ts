import { randomBytes, randomInt } from "node:crypto";
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { userByContact } from "./sessions.ts";

export type PasswordReset = {
  id: number;
  user_id: number;
  /** A link's token, or the five digits of a text message. */
  code: string;
  /** True once a client has sent the correct code. */
  presented: boolean;
};

export const passwordResets: Routes = {
  "POST password_resets": (request) => {
    const { records, stage, origin } = request;
    const to = request.text("email_or_phone_number");
    const user = userByContact(records, to);
    if (!user) return refuse(404, { title: "User not found", code: 100 });
    const byMail = to.includes("@");
    const code = byMail ? randomBytes(16).toString("hex") : String(randomInt(10_000, 100_000));
    const reset = records.passwordResets.add({ user_id: user.id, code, presented: false });
    if (byMail) stage.sent.push({ to, kind: "reset link", value: `${origin}/passwords/${code}` });
    else stage.sent.push({ to, kind: "reset code", value: code });
    return { data: resource("password_resets", { id: reset.id }) };
  },

  "GET password_resets": (request) => {
    const found = request.records.passwordResets.where({ code: request.filter("token") });
    for (const reset of found) reset.presented = true;
    return paged(request, found, ({ id }) => resource("password_resets", { id }));
  },

  // Ids can be guessed, so the password can only be changed after the correct code was sent, and only once.
  "PATCH password_resets/:id": (request) => {
    const { records } = request;
    const reset = records.passwordResets.find(request.param());
    if (!reset?.presented) return refuse(403, "This reset code is not valid");
    const password = request.text("password");
    if (password.length < 8) refuse(422, "Password is too short (minimum is 8 characters)");
    records.secrets.change(reset.user_id, { password });
    records.passwordResets.remove(reset.id);
    return { data: resource("password_resets", { id: reset.id }) };
  },
};
