import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { once } from './memory';
import type { Route } from './route';

const FOLDER = join(process.cwd(), 'server/routes');

/** Every file in the folder answers for its own endpoints; there is no common list. */
export const routeFiles = once(() =>
  readdirSync(FOLDER)
    .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .map((name) => {
      const { default: routes } = require(join(FOLDER, name)) as { default: Route[] };
      return { file: `server/routes/${name}`, routes };
    }),
);

const wordsOf = (path: string) => path.split('/').filter(Boolean);
const isPlaceholder = (part: string) => part.startsWith(':');
const placeholders = (route: Route) => wordsOf(route.path).filter(isPlaceholder).length;
const begins = (route: Route, words: string[]) =>
  wordsOf(route.path).every((part, i) => words[i] !== undefined && (isPlaceholder(part) || part === words[i]));

/** The route for a request and the values of its placeholders. Fixed words win over placeholders. */
export const findRoute = (method: string, path: string) => {
  const words = wordsOf(path);
  const [route] = routeFiles()
    .flatMap(({ routes }) => routes)
    .filter((one) => one.method === method && wordsOf(one.path).length === words.length && begins(one, words))
    .sort((a, b) => placeholders(a) - placeholders(b));
  if (!route) return undefined;
  const params: Record<string, string> = {};
  wordsOf(route.path).forEach((part, i) => {
    if (isPlaceholder(part)) params[part.slice(1)] = decodeURIComponent(words[i] ?? '');
  });
  return { route, params };
};

/** Whose duty a request is that no route answers: the endpoints with the longest path that it continues. */
export const findDuty = (path: string) => {
  const [, ...words] = wordsOf(path);
  const candidates = routeFiles().flatMap(({ file, routes }) =>
    routes.filter((route) => !route.handler && begins(route, words)).map((route) => ({ file, route })),
  );
  const length = Math.max(0, ...candidates.map(({ route }) => wordsOf(route.path).length));
  const duties = candidates.filter(({ route }) => wordsOf(route.path).length === length);
  return {
    endpoints: duties.flatMap(({ route }) => route.endpoints),
    files: [...new Set(duties.map(({ file }) => file))],
  };
};
