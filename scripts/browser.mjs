import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

/** The machine's own browser; none found: the one that `npx playwright install chromium` brought. */
export const browser = () => {
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = String(process.env.PATH).split(delimiter);
  const found = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROMIUM ?? found.find((file) => existsSync(file));
};

/** Before the first journey: where there is no browser, one message says so, and not one for each of them. */
export default async () => (await chromium.launch({ executablePath: browser() })).close();
