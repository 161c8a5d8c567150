const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/**
 * Structural sharing: parts of a reloaded document that haven't changed keep their object identity, so that nothing is
 * rendered or saved again for them.
 */
export function keepingUnchanged<Content>(held: unknown, next: Content): Content {
  if (held === next || !isObject(held) || !isObject(next) || Array.isArray(held) !== Array.isArray(next)) {
    return next;
  }
  const members = Object.entries(next).map(
    ([name, value]) =>
      [name, Object.hasOwn(held, name) ? keepingUnchanged(held[name], value) : value] as const,
  );
  const isSame = ([name, value]: readonly [string, unknown]) =>
    Object.hasOwn(held, name) && Object.is(held[name], value);
  if (members.length === Object.keys(held).length && members.every(isSame)) return held as Content;
  return (Array.isArray(next) ? members.map(([, value]) => value) : Object.fromEntries(members)) as Content;
}
