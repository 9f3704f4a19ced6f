import * as endpoints from '@/api/endpoints';
import { getRouteFiles } from './core/routing';

/** Pages of the website, which no route file serves. */
const WEBSITE_ENDPOINTS = ['TERMS_OF_USE_ENDPOINT', 'PRIVACY_POLICY_ENDPOINT'];

test("lists each of the app's endpoints in exactly one route file", () => {
  const findRouteFiles = (endpoint: string) =>
    getRouteFiles()
      .filter(({ routes }) => routes.some((route) => route.endpoints.some((name) => name === endpoint)))
      .map(({ file }) => file);
  const misplacedEndpoints = Object.keys(endpoints).filter(
    (endpoint) => !WEBSITE_ENDPOINTS.includes(endpoint) && findRouteFiles(endpoint).length !== 1,
  );
  expect(
    misplacedEndpoints.map((endpoint) => `${endpoint}: ${findRouteFiles(endpoint).join(' and ') || 'in no file'}`),
  ).toEqual([]);
});
