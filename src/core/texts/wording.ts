/** The names in braces: `"count" | "total"` for "{count} of {total}". */
type Placeholder<English> = English extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;

/** A text whose placeholders `formatString` fills. */
export type Template<Name extends string> = string & { readonly placeholders?: Name };

/** What screens read: the shape of the English table, without its wordings. */
export type Texts<English> = {
  readonly [Key in keyof English]: English[Key] extends string
    ? [Placeholder<English[Key]>] extends [never]
      ? string
      : Template<Placeholder<English[Key]>>
    : Texts<English[Key]>;
};

/** What a translation of a text must hold: each of its placeholders, in any order. */
type Translated<English> = English extends `${string}{${infer Name}}${infer Rest}`
  ? `${string}{${Name}}${string}` & Translated<Rest>
  : string;

/** A translation of a table: no key may be missing or added. */
export type Translation<English> = {
  readonly [Key in keyof English]: English[Key] extends string
    ? Translated<English[Key]>
    : Translation<English[Key]>;
};
