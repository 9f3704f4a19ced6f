// `npm run pictures`: draws every vector file in `drawings` as a picture of the same name in `src/assets/images`.
// The width and height of the drawing are the picture's pixels. `npm run pictures NAME` draws only what bears that name.
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { browser } from './browser.mjs';

const [wanted = ''] = process.argv.slice(2);
const files = readdirSync('drawings', { recursive: true }).filter(
  (file) => file.endsWith('.svg') && file.includes(wanted),
);
const window = await chromium.launch({ executablePath: browser() });
const page = await window.newPage();
for (const file of files) {
  const path = join('src/assets/images', file.replace(/svg$/, 'png'));
  mkdirSync(dirname(path), { recursive: true });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block }</style>${readFileSync(join('drawings', file), 'utf8')}`,
  );
  await page.locator('svg').first().screenshot({ path, omitBackground: true });
  console.log(path);
}
await window.close();
