import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

// The compiler doesn't look behind `require`, and a route may be opened rarely.
test('what the routes load is there', () => {
  const files = readdirSync('src/features').map((family) => `src/features/${family}/routes.ts`);
  const loaded = [...files, 'src/navigation/appRoutes.ts'].flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/require\('(.+?)'\)\s*\.(\w+)/g)].map(([, path = '', name]) => ({
      path: path.startsWith('@/') ? path.replace('@', 'src') : join(dirname(file), path),
      name,
    })),
  );
  const lost = loaded.filter(({ path, name }) => {
    const file = [`${path}.tsx`, `${path}.ts`].find(existsSync);
    return !file || !new RegExp(`export const ${name}\\b`).test(readFileSync(file, 'utf8'));
  });
  expect(loaded.length).toBeGreaterThan(0);
  expect(lost).toEqual([]);
});
