import { execSync } from 'node:child_process';
import { chromium } from '@playwright/test';
import { browser } from '../scripts/browser.mjs';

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
