/** A link can open any route, with texts only: a screen bears missing and textual parameters. */
export type RouteParams = Record<string, unknown>;
