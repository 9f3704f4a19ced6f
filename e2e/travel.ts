import type { Page } from '@playwright/test';
import type { ApiServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';

/**
 * Begins in New York, and gives the way to other places: one leaves the app, and is back in it some hours after the
 * start. Only for journeys with the `timezoneId` '', since one that is given can't change.
 */
export const beginTravel = async (page: Page, api: ApiServer) => {
  const phone = await page.context().newCDPSession(page);
  const appear = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await phone.send('Emulation.setTimezoneOverride', { timezoneId: 'America/New_York' });
  let passed = 0;
  return async (timezoneId: string, hours: number) => {
    await appear('hidden');
    await phone.send('Emulation.setTimezoneOverride', { timezoneId });
    api.advance((hours - passed) * 3_600_000);
    passed = hours;
    await page.clock.setFixedTime(TEST_NOW + hours * 3_600_000);
    await appear('visible');
  };
};
