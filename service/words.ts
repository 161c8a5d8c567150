/** A text in both languages. */
export type Words = [english: string, welsh: string];
