import { expect, test } from "vitest";
import { Config } from "../../core/Config";
import { Strings } from "../../core/texts";
import { type PolicyParams, pageAddress, policyPage } from "./addresses";

Object.assign(Config, {
  POLICY_URL: "https://tavora.test/",
  PARTNER_SITE_URL: "https://partner.test",
  GOOGLE_PDF_VIEWER_URL: "https://viewer.test/?url=",
});

test.each<[Partial<PolicyParams>, string]>([
  [{ url: "app-terms" }, "https://tavora.test/app-terms"],
  [{ url: "https://elsewhere.test/a" }, "https://elsewhere.test/a"],
  [{ screenKey: "survey", surveyUrl: "https://forms.test/a", url: "app-terms" }, "https://forms.test/a"],
  [
    { screenKey: "survey", surveyUrl: "https://forms.test/a.PDF?b=1&c#d" },
    "https://viewer.test/?url=https%3A%2F%2Fforms.test%2Fa.PDF%3Fb%3D1%26c%23d",
  ],
])("%o shows %s", (params, address) => {
  expect(pageAddress(params)).toBe(address);
});

test("a policy comes from the site that has it in the reader's language", () => {
  expect(policyPage("terms", { bilingual: false })).toBe("https://tavora.test/terms");
  expect(policyPage("privacy", { bilingual: true })).toBe("https://partner.test/privacy?language=en");
  Strings.setLanguage("cy");
  expect(policyPage("privacy", { bilingual: true })).toBe("https://partner.test/privacy?language=dy");
  Strings.setLanguage("en");
});
