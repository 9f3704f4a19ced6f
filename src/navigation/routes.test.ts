import { existsSync, readdirSync, readFileSync } from 'node:fs';

// The compiler doesn't look behind `require`, and a route may be opened rarely.
test('what the routes load is there', () => {
  const loaded = readdirSync('src/navigation/routes').flatMap((family) => [
    ...readFileSync(`src/navigation/routes/${family}`, 'utf8').matchAll(/require\('@\/(.+?)'\)\s*\.(\w+)/g),
  ]);
  const lost = loaded.filter(([, path, name]) => {
    const file = [`src/${path}.tsx`, `src/${path}.ts`].find(existsSync);
    return !file || !new RegExp(`export const ${name}\\b`).test(readFileSync(file, 'utf8'));
  });
  expect(loaded.length).toBeGreaterThan(0);
  expect(lost.map(([text]) => text)).toEqual([]);
});
