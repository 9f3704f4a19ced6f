import { execSync } from 'node:child_process';
import { chromium } from '@playwright/test';
import { getBrowserPath } from '../scripts/browser.mjs';

const INSTALL_COMMAND = 'npx playwright install --only-shell chromium';
const ROOT_INSTALL_COMMAND = `apt-get update && apt-get install -y chromium-headless-shell || ${INSTALL_COMMAND} --with-deps`;

/**
 * Installs a browser before the tests if the machine has none. If the browser can't start, the error is reported once
 * instead of by every test.
 */
export default async () => {
  const tryLaunch = async () => (await chromium.launch({ executablePath: getBrowserPath() })).close();
  await tryLaunch().catch((error) => {
    if (getBrowserPath()) throw error; // the tests use the machine's own browser, so a download wouldn't help
    execSync(process.getuid?.() === 0 ? ROOT_INSTALL_COMMAND : INSTALL_COMMAND, { stdio: 'inherit' });
    return tryLaunch();
  });
};
