import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { lazy } from './memory';
import type { Route } from './route';

const ROUTES_FOLDER = join(process.cwd(), 'server/routes');

/** Loads all route files in the folder. Each exports its own routes, so there is no central list. */
export const getRouteFiles = lazy(() =>
  readdirSync(ROUTES_FOLDER)
    .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .map((name) => {
      const { default: routes } = require(join(ROUTES_FOLDER, name)) as { default: Route[] };
      return { file: `server/routes/${name}`, routes };
    }),
);

const splitPath = (path: string) => path.split('/').filter(Boolean);
const isPlaceholder = (segment: string) => segment.startsWith(':');
const countPlaceholders = (route: Route) => splitPath(route.path).filter(isPlaceholder).length;
const matchesPathStart = (route: Route, segments: string[]) =>
  splitPath(route.path).every(
    (segment, i) => segments[i] !== undefined && (isPlaceholder(segment) || segment === segments[i]),
  );

/** Returns the route for a request and the values of its placeholders. The route with the fewest placeholders wins. */
export const findRoute = (method: string, path: string) => {
  const segments = splitPath(path);
  const [route] = getRouteFiles()
    .flatMap(({ routes }) => routes)
    .filter(
      (candidate) =>
        candidate.method === method &&
        splitPath(candidate.path).length === segments.length &&
        matchesPathStart(candidate, segments),
    )
    .sort((a, b) => countPlaceholders(a) - countPlaceholders(b));
  if (!route) return undefined;
  const params: Record<string, string> = {};
  splitPath(route.path).forEach((segment, i) => {
    if (isPlaceholder(segment)) params[segment.slice(1)] = decodeURIComponent(segments[i] ?? '');
  });
  return { route, params };
};

/**
 * Finds the endpoints that a request without a route was probably meant for, and their files. These are the unserved
 * endpoints with the longest path that the request's path starts with.
 */
export const findUnservedEndpoints = (path: string) => {
  const [, ...segments] = splitPath(path);
  const candidates = getRouteFiles().flatMap(({ file, routes }) =>
    routes.filter((route) => !route.handler && matchesPathStart(route, segments)).map((route) => ({ file, route })),
  );
  const maxLength = Math.max(0, ...candidates.map(({ route }) => splitPath(route.path).length));
  const bestCandidates = candidates.filter(({ route }) => splitPath(route.path).length === maxLength);
  return {
    endpoints: bestCandidates.flatMap(({ route }) => route.endpoints),
    files: [...new Set(bestCandidates.map(({ file }) => file))],
  };
};
