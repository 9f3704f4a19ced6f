import type { Page } from '@playwright/test';
import type { ApiServer } from '../server/server';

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
  return async (hours: number, timeZone = '') => {
    await appear('hidden');
    await travelTo(timeZone);
    const time = hours * 3_600_000;
    api.advance(time);
    await page.evaluate(`letPass(${time})`); // Playwright's own clock would stand at 1970 for an instant
    await appear('visible');
  };
};
