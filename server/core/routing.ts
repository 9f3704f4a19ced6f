import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { lazy } from './memory';
import type { Route } from './route';

const ROUTES_FOLDER = join(process.cwd(), 'server/routes');

/** Loads the routes that the files in the folder export. There is no central list. */
export const getRoutes = lazy(() =>
  readdirSync(ROUTES_FOLDER)
    .filter((name) => name.endsWith('.ts')) // macOS may add a file named ".DS_Store"
    .flatMap((name) => (require(join(ROUTES_FOLDER, name)) as { default: Route[] }).default),
);

const splitPath = (path: string) => path.split('/').filter(Boolean);
const isPlaceholder = (segment: string) => segment.startsWith(':');
const countPlaceholders = (route: Route) => splitPath(route.path).filter(isPlaceholder).length;

/** Returns the route for a request and the values of its placeholders. The route with the fewest placeholders wins. */
export const findRoute = (method: string, path: string) => {
  const segments = splitPath(path);
  const matchesPath = (route: Route) => {
    const routeSegments = splitPath(route.path);
    return (
      routeSegments.length === segments.length &&
      routeSegments.every((segment, i) => isPlaceholder(segment) || segment === segments[i])
    );
  };
  const [route] = getRoutes()
    .filter((candidate) => candidate.method === method && matchesPath(candidate))
    .sort((a, b) => countPlaceholders(a) - countPlaceholders(b));
  if (!route) return undefined;
  const params: Record<string, string> = {};
  splitPath(route.path).forEach((segment, i) => {
    if (isPlaceholder(segment)) params[segment.slice(1)] = decodeURIComponent(segments[i] ?? '');
  });
  return { route, params };
};
