import * as endpoints from '@/api/endpoints';
import { getRouteFiles } from './core/routing';

/** Pages of the website, which no route file serves. */
const WEBSITE_PAGES = ['TERMS_OF_USE_ENDPOINT', 'PRIVACY_POLICY_ENDPOINT'];

test("lists each of the app's endpoints in exactly one route file", () => {
  const findFiles = (endpoint: string) =>
    getRouteFiles()
      .filter(({ routes }) => routes.some((route) => route.endpoints.some((name) => name === endpoint)))
      .map(({ file }) => file);
  const misplacedEndpoints = Object.keys(endpoints).filter(
    (endpoint) => !WEBSITE_PAGES.includes(endpoint) && findFiles(endpoint).length !== 1,
  );
  expect(
    misplacedEndpoints.map((endpoint) => `${endpoint}: ${findFiles(endpoint).join(' and ') || 'in no file'}`),
  ).toEqual([]);
});
