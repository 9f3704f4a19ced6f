import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

// The compiler doesn't check `require`. Without this test, a missing export would go unnoticed until its route is
// opened.
test('routes only load screens that exist', () => {
  const routeFiles = readdirSync('src/features')
    .map((feature) => `src/features/${feature}/routes.ts`)
    .filter(existsSync);
  const requiredScreens = [...routeFiles, 'src/navigation/appRoutes.ts'].flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/require\('(.+?)'\)\s*\.(\w+)/g)].map(([, path = '', name]) => ({
      path: path.startsWith('@/') ? path.replace('@', 'src') : join(dirname(file), path),
      name,
    })),
  );
  const missingScreens = requiredScreens.filter(({ path, name }) => {
    const file = [`${path}.tsx`, `${path}.ts`].find(existsSync);
    return !file || !new RegExp(`export const ${name}\\b`).test(readFileSync(file, 'utf8'));
  });
  expect(requiredScreens.length).toBeGreaterThan(0);
  expect(missingScreens).toEqual([]);
});
