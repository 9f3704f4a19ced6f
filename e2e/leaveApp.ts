import type { Page } from '@playwright/test';
import type { ApiServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';

/**
 * Gives what leaves the app for some hours and comes back, also in another time zone: that only in journeys with the
 * `timezoneId` '', which say where they begin, since one that is given there can't change.
 */
export const prepareLeaving = async (page: Page, api: ApiServer, firstTimeZone = '') => {
  const phone = await page.context().newCDPSession(page);
  const travelTo = async (timezoneId: string) => {
    if (timezoneId) await phone.send('Emulation.setTimezoneOverride', { timezoneId });
  };
  const appear = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await travelTo(firstTimeZone);
  let now = TEST_NOW;
  return async (hours: number, timeZone = '') => {
    await appear('hidden');
    await travelTo(timeZone);
    now += hours * 3_600_000;
    api.advance(hours * 3_600_000);
    await page.clock.setFixedTime(now);
    await appear('visible');
  };
};
