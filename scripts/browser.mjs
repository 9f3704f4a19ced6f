import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

/** The machine's own browser; none found: the one that Playwright has brought. */
export const browser = () => {
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = String(process.env.PATH).split(delimiter);
  const found = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROMIUM ?? found.find((file) => existsSync(file));
};

const GET_BROWSER = 'npx playwright install --only-shell chromium';
const GET_BROWSER_AS_ROOT = `apt-get update && apt-get install -y chromium-headless-shell || ${GET_BROWSER} --with-deps`;

/** Before the first journey a machine without a browser gets one. What keeps it from starting is told once, not by each of them. */
export default async () => {
  const start = async () => (await chromium.launch({ executablePath: browser() })).close();
  await start().catch((error) => {
    if (browser()) throw error; // another one would not be used
    execSync(process.getuid?.() === 0 ? GET_BROWSER_AS_ROOT : GET_BROWSER, { stdio: 'inherit' });
    return start();
  });
};
