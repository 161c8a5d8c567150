/*
 * Adds fixed ways into the service, so that each step of joining, signing in or confirming contact
 * details can be tried with known values. Projects are looked up by name, and Mia and Otto must
 * exist already. Invitations are also matched with existing accounts, so all the people have to be
 * added first.
 */
import type { ProjectCode, ProjectInvitation } from "../admission.ts";
import type { Records, Role } from "../records.ts";
import { emailOf, personNamed, projectNamed } from "./people.ts";

const codes: [code: string, project: string, role: ProjectCode["role"]][] = [
  ["LIGHT3", "Lighthouse", "mentee"],
  ["LIGHT2", "Lighthouse", "mentor"],
  ["LIGHT1", "Lighthouse", "coordinator"],
  ["ORCH33", "Orchard", "mentee"],
  ["WAIT33", "Waiting Room", "mentee"],
];

/**
 * Without a role the invitation is for a mentee.
 */
type Invited = [token: string, state: ProjectInvitation["state"], name: string, project: string, role?: Role];

/** `known` is for Leo, who has an account in another project. */
const invitations: Invited[] = [
  ["new", "pending", "Nell Grove", "Lighthouse"],
  ["known", "pending", "Leo Park", "Lighthouse"],
  ["used", "accepted", "Mia Field", "Lighthouse"],
  ["expired", "expired", "Olive Lane", "Lighthouse"],
  ["orchard", "pending", "Fern Hale", "Orchard"],
  ["orchard-mentor", "pending", "Glyn Oak", "Orchard", "mentor"],
];

/** Project codes, invitations and links for signing up, signing in and resetting passwords. */
export function addEntrances(records: Records): void {
  const mia = personNamed(records, "Mia");
  const otto = personNamed(records, "Otto");
  for (const [code, project, role] of codes) {
    records.projectCodes.add({ code, project_id: projectNamed(records, project).id, role });
  }
  for (const [token, state, name, project, role = "mentee"] of invitations) {
    // Names must be two words with one space between them. A third word would be lost, and a
    // missing one becomes an empty string.
    const [first_name = "", last_name = ""] = name.split(" ");
    const email = emailOf(name);
    // Matches when an account has the address that `emailOf` makes from the name. Otherwise it is
    // null, which marks somebody without an account.
    const existing_user_id = records.users.first({ email })?.id ?? null;
    const project_id = projectNamed(records, project).id;
    const invitee = { email, first_name, last_name, existing_user_id };
    records.projectInvitations.add({ token, state, ...invitee, project_id, role });
  }
  for (const code of ["12345", "reset-ok"]) {
    records.passwordResets.add({ user_id: mia.id, code, presented: false });
  }
  records.sessions.add({ id: "link-ok", token: "link-ok", user_id: mia.id });
  // Otto's address and phone number are unverified, while Mia's address is verified, so both cases
  // are there.
  records.emailAddresses.add({ id: 1, user_id: otto.id, email_address: "otto@example.org", verified: false });
  records.emailAddresses.add({ id: 2, user_id: mia.id, email_address: "mia@example.org", verified: true });
  records.phoneNumbers.add({ id: 1, user_id: otto.id, phone_number: "07700900321", verified: false });
}
