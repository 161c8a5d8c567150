/** Every route and what it takes. `shell/navigation/routes.ts` declares them; the type is known everywhere. */
export type Routes = ReactNavigation.RootParamList;
export type RouteName = keyof Routes;

/** All must be named; a record's own fields may be missing. */
type Given<Params> = { [Key in keyof Params]: Params[Key] | undefined };

/** A route's name, and its parameters where it needs any. */
export type Way<Name extends RouteName = RouteName> = Name extends unknown
  ? undefined extends Routes[Name]
    ? [name: Name, params?: Given<Routes[Name]>]
    : [name: Name, params: Given<Routes[Name]>]
  : never;

/** Routes that open without parameters. */
export type PlainRoute = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];
