/** All routes with their parameters, as declared in `shell/navigation/routes.ts`. */
export type Routes = ReactNavigation.RootParamList;
export type RouteName = keyof Routes;

/** All parameters must be passed, but their values may be undefined, as fields of records are. */
type Given<Params> = { [Key in keyof Params]: Params[Key] | undefined };

/** Arguments of `navigate`: a route's name, and its parameters if it needs any. */
export type Way<Name extends RouteName = RouteName> = Name extends unknown
  ? undefined extends Routes[Name]
    ? [name: Name, params?: Given<Routes[Name]>]
    : [name: Name, params: Given<Routes[Name]>]
  : never;

export type PlainRoute = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];
