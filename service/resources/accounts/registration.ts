/*
 * Lets a newcomer look up a project code or an invitation and then create an account. Both lookups
 * add the same admission details, taken from the role and the project's partner. Sign-up first
 * checks that the contact is free and that the request leads to a project, and only then stores
 * the user, the secrets and, where needed, an unverified address, before admitting the user. A
 * refusal by those two checks therefore leaves no half-made account behind.
 */
import { admit, entranceOf } from "../../admission.ts";
import { pick, resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { Routes } from "../../api/routes.ts";
import { blankUser } from "../../membership.ts";
import type { Project, Records, Role, User } from "../../records.ts";
import { ethnicityId } from "./ethnicities.ts";
import { projectResource } from "./projects.ts";
import { ROLE_IDS } from "./projectUsers.ts";
import { userByContact } from "./sessions.ts";

/** Project codes, invitations and sign-up. */
export const registration: Routes = {
  "GET project_codes/:code": (request) => {
    const { records } = request;
    // Upper-casing lets a code typed as "ab12" match one stored as "AB12".
    const code = records.projectCodes.first({ code: request.param("code").toUpperCase() });
    if (!code) return refuse(404, "Project code not found");
    const project = records.projects.get(code.project_id);
    return {
      data: resource("project_codes", { id: code.id, ...admission(records, project, code.role) }),
      included: [projectResource(project)],
    };
  },

  "GET project_invitations/:token": (request) => {
    const { records } = request;
    const invitation = records.projectInvitations.first({ token: request.param("token") });
    if (!invitation) return refuse(404, "Invitation not found");
    const shown = pick(invitation, "state", "existing_user_id", "email", "first_name", "last_name");
    const project = records.projects.get(invitation.project_id);
    return {
      data: resource("project_invitations", { ...shown, ...admission(records, project, invitation.role) }),
    };
  },

  "POST users": (request) => {
    const { records, stage, origin } = request;
    const contact = request.text("email_or_phone_number").trim();
    // The result of refuse isn't returned here, so this relies on it throwing to stop the sign-up.
    if (userByContact(records, contact)) refuse(422, "Email or phone number has already been taken");
    const entrance = entranceOf(request);
    if (!entrance) return refuse(422, "Project code can't be blank");
    const isEmail = contact.includes("@");
    // An email address has to be confirmed first if the project has automation_enabled; a phone
    // number counts as verified at once.
    const unconfirmed = isEmail && records.projects.get(entrance.project_id).automation_enabled;
    // The order matters: blankUser supplies defaults, and what was sent replaces them. The email
    // is stored in lower case and a phone number without spaces, so "07 12" becomes "0712".
    const user = records.users.add({
      ...blankUser,
      ...request.changes<User>(
        "first_name",
        "last_name",
        "dob",
        "postcode",
        "language",
        "gender",
        "gender_description",
      ),
      ...(isEmail ? { email: contact.toLowerCase() } : { phone_number: contact.replace(/\s/g, "") }),
      verified_at: unconfirmed ? null : records.clock.now,
    });
    const ethnicity_id = ethnicityId(request.text("ethnicity_description"));
    // The secrets share the user's id, which is how sign-in and the profile find them again.
    records.secrets.add({ id: user.id, password: request.text("password"), ethnicity_id });
    if (unconfirmed) {
      // The confirmation link carries this record's id, so the record has to exist before the
      // message is sent.
      const address = records.emailAddresses.add({
        user_id: user.id,
        email_address: contact,
        verified: false,
      });
      stage.sent.push({ to: contact, kind: "confirmation link", value: `${origin}/emails/${address.id}` });
    }
    admit(request, user);
    return { data: resource("users", pick(user, "first_name", "last_name", "email", "verified_at")) };
  },

  "POST users_pii_details": () => ({ data: resource("users_pii_details", { id: 1 }) }),
};

const admission = (records: Records, project: Project, role: Role) => {
  // A partner without privacy settings still gets a full partner_privacy object, with the check
  // switched off.
  const { multilingual_enabled, privacy } = records.partners.get(project.partner_id);
  return {
    project_role_id: ROLE_IDS[role],
    multilingual_enabled,
    partner_privacy: privacy ?? { privacy_check: false, privacy_text: "" },
  };
};
