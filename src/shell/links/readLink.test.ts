import { expect, test } from "vitest";
import { Config } from "../../core/Config";
import { type Link, readLink } from "./readLink";

const site = "https://tavora.example";
Object.assign(Config, { WEB_CLIENT_URL: `${site}/web/` });
const token = (payload: string) => `link.${btoa(payload)}.signature`;
const session = token('{"session_id":"a1b2"}');

type Case = [address: string, signedOut: Link | undefined, signedIn: Link | undefined];
const welcome: Link = { asksFor: "welcome" };
const invitation: Link = { asksFor: "invitation", token: "tok" };
const channel: Link = { asksFor: "channel", id: 12, appointment: "12?accept=7" };
const signUp: Link = { asksFor: "sign-up", code: "LIGHT3" };
const signIn: Link = { asksFor: "session", id: "a1b2" };
const signInPage: Link = { asksFor: "sign-in page" };
const unreadable: Link = { asksFor: "explanation" };

const everyForm: Case[] = [
  [`${site}/invitations/tok`, invitation, invitation],
  [`tavoraapp://${site}/invitations/tok?from=mail`, invitation, invitation],
  [`${site}/passwords/tok`, { asksFor: "new password", token: "tok" }, undefined],
  [`${site}/emails/7`, { asksFor: "confirmed e-mail", id: "7" }, undefined],
  [`${site}/phone_numbers/7`, { asksFor: "confirmed phone", id: "7" }, undefined],
  [`${site}/channels/12?accept=7`, welcome, channel],
  [`${site}/?project_code=LIGHT3`, signUp, signUp],
  [`${site}/join?ref=mail&project_code=LIGHT3&x=1`, signUp, signUp],
  [`${site}/?session=${session}`, signIn, signIn],
  [`${site}/sign-in`, signInPage, signInPage],
  [site, welcome, undefined],
];

const badInput: Case[] = [
  // Missing parts
  ["", welcome, undefined],
  ["tavoraapp://", welcome, undefined],
  ["tavoraapp://invitations/tok", welcome, undefined],
  [`${site}/invitations`, welcome, undefined],
  [`${site}/invitations/?x=1`, welcome, undefined],
  [`${site}/channels/`, welcome, undefined],
  [`${site}/?project_code=`, welcome, undefined],
  [`${site}/?session=`, unreadable, unreadable],
  // Other sites, also disguised as ours
  ["https://other.example/invitations/tok", welcome, undefined],
  [`https://tavora.example.other/?session=${session}`, welcome, undefined],
  [`tavoraapp://https://tavora.example@other/?session=${session}`, welcome, undefined],
  // A path segment too few or too many
  [`${site.slice(0, -1)}?project_code=LIGHT3`, welcome, undefined],
  [`${site}/a/?project_code=LIGHT3`, welcome, undefined],
  // Path traversal, plain and URL-encoded
  [`${site}/invitations/..`, welcome, undefined],
  [`${site}/passwords/%2e%2e`, welcome, undefined],
  [`${site}/?project_code=..`, welcome, undefined],
  [`${site}/?session=${token('{"session_id":".."}')}`, unreadable, unreadable],
  [
    `${site}/invitations/..%2Fusers%2F7`,
    { asksFor: "invitation", token: "../users/7" },
    { asksFor: "invitation", token: "../users/7" },
  ],
  // Invalid ids
  [`${site}/emails/x7`, welcome, undefined],
  [`${site}/emails/7%2Fusers`, { asksFor: "confirmed e-mail", id: "7" }, undefined],
  [`${site}/channels/-1`, welcome, undefined],
  // Tokens without a session id
  [`${site}/?session=two.parts`, unreadable, unreadable],
  [`${site}/?session=${token("not json")}`, unreadable, unreadable],
  [`${site}/?session=${token("null")}`, unreadable, unreadable],
  [`${site}/?session=a.%%%.c`, unreadable, unreadable],
  [`${site}/passwords/%E0%A4%A`, { asksFor: "new password", token: "%E0%A4%A" }, undefined],
];

test.each([...everyForm, ...badInput])("%s", (address, signedOut, signedIn) => {
  expect(readLink(address, false)).toEqual(signedOut);
  expect(readLink(address, true)).toEqual(signedIn);
});

test("an endless link is read as quickly as any other", () => {
  const start = performance.now();
  for (const kind of ["?project_code", "?session", "?", "/"])
    readLink(`${site}/${kind.repeat(300_000 / kind.length)}`, true);
  expect(performance.now() - start).toBeLessThan(2_500);
});

test("a sign-in token may come without padding and in the form for addresses", () => {
  const payload = btoa('{"session_id":"a1b2","name":"ÿþ?~"}').replace(/=+$/, "");
  const forAddresses = payload.replace(/\+/g, "-").replace(/\//g, "_");
  expect(forAddresses).not.toBe(btoa('{"session_id":"a1b2","name":"ÿþ?~"}'));
  expect(readLink(`${site}/?session=link.${forAddresses}.x`, true)).toEqual(signIn);
});
