import { Config } from "../../core/Config";
import { inDocumentViewer } from "../../core/documentViewer";
import { localeNow } from "../language/localeNow";

export interface PolicyParams {
  /** Title of the header. Without it there is no header. */
  title: string;
  /** A full URL, or a path on the public web site. */
  url: string;
  /** "survey" shows `surveyUrl`, a form that closes the screen once it is submitted. */
  screenKey: string;
  surveyUrl: string;
}

export function pageAddress({ screenKey, surveyUrl = "", url = "" }: Partial<PolicyParams>): string {
  if (screenKey === "survey") return /\.pdf/i.test(surveyUrl) ? inDocumentViewer(surveyUrl) : surveyUrl;
  return url.includes("http") ? url : Config.POLICY_URL + url;
}

/** The URL of a policy: on the service's own site, or on the site that has it in both languages. */
export function policyPage(page: "terms" | "privacy", { bilingual }: { bilingual: boolean }): string {
  const site = bilingual ? Config.PARTNER_SITE_URL : Config.POLICY_URL;
  return `${site.replace(/\/+$/, "")}/${page}${bilingual ? `?language=${localeNow()}` : ""}`;
}
