// Which routes there are and what each takes, as types.

declare global {
  /** What the route table says about its routes. The shell declares it beside the table. */
  interface RouteTable {}
  /** The parameters of each route. A route adds itself beside its screen; one that doesn't takes none. */
  interface RouteParameters {}
}

export type RouteName = RouteTable['name'];

/** What a route without parameters holds: nothing can be read from it. */
export type NoParams = Record<never, never>;

export type ParamsOf<Route extends RouteName> = Route extends keyof RouteParameters
  ? RouteParameters[Route]
  : NoParams;

/** What follows a route's name in a call: its parameters, which may be left out when none is needed. */
export type ParamsArgument<Route extends RouteName> = Route extends keyof RouteParameters
  ? NoParams extends ParamsOf<Route>
    ? [params?: ParamsOf<Route>]
    : [params: ParamsOf<Route>]
  : [];
