// `npm run legend`: photographs the pieces of `legendPictures.show.tsx` in the showroom, for the lineup builder's legend.
import { execSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { startAs } from '../e2e/startAs';
import { startServer } from '../server/server';
import { browser } from './browser.mjs';

const BUILD = 'node_modules/.cache/legend';
const PICTURES = 'src/assets/images/lineupBuilder/legend';
/** The part of a name that says in what it is taken, and the file endings with what the showroom calls them. */
const VARIANTS = {
  language: { en: 'British', fr: 'French' },
  theme: { light: 'Light', dark: 'Dark' },
};

const drawLegend = async () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  execSync(`npx expo export -p web --dev --output-dir ${BUILD}`, { env, stdio: 'inherit' });
  mkdirSync(PICTURES, { recursive: true });
  const api = await startServer({ app: BUILD });
  const window = await chromium.launch({ executablePath: browser(), args: ['--no-sandbox'] });
  // The rows have the legend's proportions at this width.
  const page = await window.newPage({ viewport: { width: 400, height: 900 }, deviceScaleFactor: 3 });
  await startAs(page, api.url, 'marie');
  await page.goto(`${api.url}Showroom`);
  // Another language begins the app anew, with the first folder.
  const choose = async (name: string) => {
    await page.getByRole('radio', { name, exact: true }).click();
    await page.getByRole('tab', { name: 'features/lineupBuilder/legend' }).click();
  };
  await choose('Light');
  await choose('British');

  const ids = await page
    .getByTestId(/^legend /)
    .evaluateAll((pictures) => pictures.map((picture) => picture.dataset.testid ?? ''));
  const take = async (id: string, name: string) => {
    // Nothing else is to shine through.
    const own = `[data-testid="${id}"]`;
    const style = `body * { visibility: hidden } ${own}, ${own} * { visibility: visible }`;
    const path = `${PICTURES}/${name}.png`;
    await page.getByTestId(id).screenshot({ omitBackground: true, path, style });
    console.log(path);
  };
  for (const id of ids) {
    const [name = '', variant] = id.replace('legend ', '').split('_');
    if (!variant) {
      await take(id, name);
      continue;
    }
    const endings = Object.entries(VARIANTS[variant as keyof typeof VARIANTS]);
    for (const [ending, choice] of endings) {
      await choose(choice);
      await take(id, `${name}_${ending}`);
    }
    await choose(endings[0]![1]);
  }
  await window.close();
  await api.close();
};

void drawLegend();
