import type { Page } from '@playwright/test';
import type { ApiServer } from '../server/server';
import { waitForNetworkIdle } from './app';

/**
 * Returns a function that sends the app to the background for a number of hours. The user can return in another time
 * zone. In that case, the test has to set `timezoneId` to '' and pass `firstTimeZone`, because a time zone from
 * Playwright's options can't be changed.
 */
export const createLeaveForHours = async (page: Page, api: ApiServer, firstTimeZone = '') => {
  const devTools = await page.context().newCDPSession(page);
  const setTimeZone = async (timezoneId: string) => {
    if (timezoneId) await devTools.send('Emulation.setTimezoneOverride', { timezoneId });
  };
  const setVisibility = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await setTimeZone(firstTimeZone);
  return async (hours: number, timeZone = '') => {
    await waitForNetworkIdle(page); // Users see the page before they leave.
    await setVisibility('hidden');
    await setTimeZone(timeZone);
    const elapsedMs = hours * 3_600_000;
    api.advance(elapsedMs);
    await page.evaluate(`letPass(${elapsedMs})`); // Playwright's clock would briefly return 1970 instead
    await setVisibility('visible');
  };
};
