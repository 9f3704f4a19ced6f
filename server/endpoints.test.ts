import * as endpoints from '@/api/endpoints';
import { routeFiles } from './core/routing';

/** Pages of the web site, which no route file answers. */
const PAGES = ['TERMS_OF_USE_ENDPOINT', 'PRIVACY_POLICY_ENDPOINT'];

test('each endpoint of the app stands in exactly one route file', () => {
  const filesOf = (endpoint: string) =>
    routeFiles()
      .filter(({ routes }) => routes.some((route) => route.endpoints.some((one) => one === endpoint)))
      .map(({ file }) => file);
  const wrong = Object.keys(endpoints).filter(
    (endpoint) => !PAGES.includes(endpoint) && filesOf(endpoint).length !== 1,
  );
  expect(wrong.map((endpoint) => `${endpoint}: ${filesOf(endpoint).join(' and ') || 'in no file'}`)).toEqual([]);
});
