import { Strings } from "../../core/texts";

/** `value` is the English name, which the server stores. */
export interface Ethnicity {
  id: number;
  name: string;
  value?: string;
}
interface EthnicityHeading {
  id: number;
  name: string;
  children: Ethnicity[];
}

type Names = [english: string, welsh: string];

const table: [heading: Names, ...children: Names[]][] = [
  [
    ["White", "Gwyn"],
    [
      "English, Welsh, Scottish, Northern Irish or British",
      "Cymreig, Saesnig, Albanaidd, Gogledd Iwerddon neu Brydeinig",
    ],
    ["Irish", "Gwyddelig"],
    ["Gypsy or Irish Traveller", "Sipsi neu Deithiwr Gwyddelig"],
    ["Any other White background", "Unrhyw gefndir Gwyn arall"],
  ],
  [
    ["Mixed or Multiple ethnic groups", "Grwpiau cymysg neu aml-ethnig"],
    ["White and Black Caribbean", "Gwyn a Du Caribïaidd"],
    ["White and Black African", "Gwyn a Du Affricanaidd"],
    ["White and Asian", "Gwyn ac Asiaidd"],
    ["Any other Mixed or Multiple ethnic background", "Unrhyw gefndir cymysg neu aml-ethnig arall"],
  ],
  [
    ["Asian or Asian British", "Asiaidd neu Asiaidd Prydeinig"],
    ["Indian", "Indiaidd"],
    ["Pakistani", "Pacistanaidd"],
    ["Bangladeshi", "Bangladeshaidd"],
    // The leading blank is also in the server's Welsh name.
    ["Chinese", " Tsieineaidd"],
    ["Any other Asian Background", "Unrhyw gefndir Asiaidd arall"],
  ],
  [
    ["Black, African, Caribbean or Black British", "Du, Du Caribïaidd, Caribïaidd neu Affricanaidd"],
    ["African", "Affricanaidd"],
    ["Caribbean", "Caribïaidd"],
    [
      "Any other Black, African or Caribbean background",
      "Unrhyw gefndir Du, Du Prydeinig neu Garibïaidd arall",
    ],
  ],
  [
    ["Other ethnic group", "Grŵp ethnig arall"],
    ["Arab", "Arabaidd"],
    ["Any other ethnic group", "Unrhyw grŵp ethnig arall"],
  ],
  [
    ["Prefer not to say", "Mae’n well gen i beidio â dweud"],
    ["Prefer not to say", "Mae’n well gen i beidio â dweud"],
  ],
];

/** Ids of headings start at 1. Ids of choices begin with their heading's: 11, 12, … */
const inLanguage = (child: (names: Names) => Omit<Ethnicity, "id">, language: 0 | 1): EthnicityHeading[] =>
  table.map(([heading, ...children], index) => ({
    id: index + 1,
    name: heading[language],
    children: children.map((names, place) => ({ id: (index + 1) * 10 + place + 1, ...child(names) })),
  }));

export const ethnicityItems = inLanguage(([english]) => ({ name: english }), 0);
export const welshEthnicityItems = inLanguage(([english, welsh]) => ({ name: welsh, value: english }), 1);

/** The heading of a choice, in the current language. */
export function ethnicityCategory(id: number): string {
  const headings = Strings.SIGN_UP_SCREEN.ETHINICITY_DROPDOWN;
  const heading = `HEADING_${Math.floor(id / 10)}`;
  return heading in headings ? headings[heading as keyof typeof headings] : headings.HEADING_6;
}

/** A choice and its heading in English, whatever the current language. */
export function ethnicityInEnglish(english: string | undefined) {
  const heading = ethnicityItems.find(({ children }) => children.some(({ name }) => name === english));
  return heading && english ? { category: heading.name, name: english } : undefined;
}

/** Translates the English name of a choice to the current language. */
export function ethnicityName(english: string | undefined): string {
  const choices = Strings.getLanguage() === "en" ? ethnicityItems : welshEthnicityItems;
  const all = choices.flatMap(({ children }) => children);
  return all.find(({ name, value = name }) => value === english)?.name.trim() ?? "";
}
