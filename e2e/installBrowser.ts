import { execSync } from 'node:child_process';
import { chromium } from '@playwright/test';
import { getBrowserPath } from '../scripts/browser.mjs';

const INSTALL_BROWSER = 'npx playwright install --only-shell chromium';
const INSTALL_BROWSER_AS_ROOT = `apt-get update && apt-get install -y chromium-headless-shell || ${INSTALL_BROWSER} --with-deps`;

/**
 * Installs a browser before the tests if the machine has none. If the browser can't start, the error is reported once
 * instead of by every test.
 */
export default async () => {
  const tryLaunch = async () => (await chromium.launch({ executablePath: getBrowserPath() })).close();
  await tryLaunch().catch((error) => {
    if (getBrowserPath()) throw error; // a downloaded browser wouldn't replace the machine's own one
    execSync(process.getuid?.() === 0 ? INSTALL_BROWSER_AS_ROOT : INSTALL_BROWSER, { stdio: 'inherit' });
    return tryLaunch();
  });
};
