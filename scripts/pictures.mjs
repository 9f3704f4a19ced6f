// `npm run pictures`: renders each SVG file in `drawings` as a PNG file of the same name in `src/assets/images`, at the
// size of the drawing. `npm run pictures NAME` renders only the files whose path contains NAME.
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { getBrowserPath } from './browser.mjs';

const [filter = ''] = process.argv.slice(2);
const files = readdirSync('drawings', { recursive: true }).filter(
  (file) => file.endsWith('.svg') && file.includes(filter),
);
const browser = await chromium.launch({ executablePath: getBrowserPath() });
const page = await browser.newPage();
for (const file of files) {
  const path = join('src/assets/images', file.replace(/svg$/, 'png'));
  mkdirSync(dirname(path), { recursive: true });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block }</style>${readFileSync(join('drawings', file), 'utf8')}`,
  );
  await page.locator('svg').first().screenshot({ path, omitBackground: true });
  console.log(path);
}
await browser.close();
