/** Placeholder names as a type: `"count" | "total"` for "{count} of {total}". */
type Placeholder<English> = English extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;

/** A text with placeholders, for `formatString`. */
export type Template<Name extends string> = string & { readonly placeholders?: Name };

/** Type of the text tables: their keys and placeholders, without the English wording. */
export type Texts<English> = {
  readonly [Key in keyof English]: English[Key] extends string
    ? [Placeholder<English[Key]>] extends [never]
      ? string
      : Template<Placeholder<English[Key]>>
    : Texts<English[Key]>;
};

/** A translation must contain the same placeholders, in any order. */
type Translated<English> = English extends `${string}{${infer Name}}${infer Rest}`
  ? `${string}{${Name}}${string}` & Translated<Rest>
  : string;

/** Type of a translated table: missing or additional keys don't compile. */
export type Translation<English> = {
  readonly [Key in keyof English]: English[Key] extends string
    ? Translated<English[Key]>
    : Translation<English[Key]>;
};
