// `npm run legend` saves screenshots of the components in `legendPictures.show.tsx` for the lineup builder's legend.
import { execSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { startSignedInAs } from '../e2e/startSignedInAs';
import { startServer } from '../server/server';
import { getBrowserPath } from './browser.mjs';

const BUILD_FOLDER = 'node_modules/.cache/legend';
const IMAGE_FOLDER = 'src/assets/images/lineupBuilder/legend';
/**
 * Images whose id ends in `_language` or `_theme` are saved once for each of these variants. Maps the ending of each
 * file name to the showroom option to select.
 */
const IMAGE_VARIANTS = {
  language: { en: 'British', fr: 'French' },
  theme: { light: 'Light', dark: 'Dark' },
};

const saveLegendImages = async () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  execSync(`npx expo export -p web --dev --output-dir ${BUILD_FOLDER}`, { env, stdio: 'inherit' });
  mkdirSync(IMAGE_FOLDER, { recursive: true });
  const api = await startServer({ app: BUILD_FOLDER });
  const browser = await chromium.launch({ executablePath: getBrowserPath(), args: ['--no-sandbox'] });
  // At this width, the rows have the right proportions for the legend.
  const page = await browser.newPage({ viewport: { width: 400, height: 900 }, deviceScaleFactor: 3 });
  await startSignedInAs(page, api.url, 'marie');
  await page.goto(`${api.url}Showroom`);
  // Changing the language remounts the showroom with the first folder open, so the legend's folder is selected again.
  const selectOption = async (name: string) => {
    await page.getByRole('radio', { name, exact: true }).click();
    await page.getByRole('tab', { name: 'features/lineupBuilder/legend' }).click();
  };
  await selectOption('Light');
  await selectOption('British');

  const ids = await page
    .getByTestId(/^legend /)
    .evaluateAll((images) => images.map((image) => image.dataset.testid ?? ''));
  const saveScreenshot = async (id: string, name: string) => {
    // Hides all other elements, because they would be visible through the transparent background.
    const selector = `[data-testid="${id}"]`;
    const style = `body * { visibility: hidden } ${selector}, ${selector} * { visibility: visible }`;
    const path = `${IMAGE_FOLDER}/${name}.png`;
    await page.getByTestId(id).screenshot({ omitBackground: true, path, style });
    console.log(path);
  };
  for (const id of ids) {
    const [name = '', variant] = id.replace('legend ', '').split('_');
    if (!variant) {
      await saveScreenshot(id, name);
      continue;
    }
    const options = Object.entries(IMAGE_VARIANTS[variant as keyof typeof IMAGE_VARIANTS]);
    for (const [ending, label] of options) {
      await selectOption(label);
      await saveScreenshot(id, `${name}_${ending}`);
    }
    await selectOption(options[0]![1]);
  }
  await browser.close();
  await api.close();
};

void saveLegendImages();
