import { Config } from "../../core/Config";
import { localeNow } from "../language/localeNow";

/** The address of a policy on the service's own site, or on the site that has it in both languages. */
export function policyPage(page: "terms" | "privacy", { bilingual }: { bilingual: boolean }): string {
  const site = bilingual ? Config.PARTNER_SITE_URL : Config.POLICY_URL;
  return `${site.replace(/\/+$/, "")}/${page}${bilingual ? `?language=${localeNow()}` : ""}`;
}
