import type { Route } from '../router';

/** The REST API: every room's routes, with their paths after `/api`. */
export const apiRoutes: Route[] = [];
