import type { Page } from '@playwright/test';

/** What `npm run bench` throws: a name, and the steps from the app's first screen to the long list. */
export const longLists: Record<string, (page: Page) => Promise<unknown>> = {
  'Live auctions': async (page) => {
    await page.getByRole('tab', { name: 'Market' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Watchlists of the community': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('radio', { name: 'Community' }).click();
    await page.getByRole('switch', { name: 'Favorite' }).first().waitFor();
  },
  'Games of a Saturday': async (page) => {
    await page.getByRole('button', { name: 'Previous gameweek' }).click();
    await page.getByRole('link', { name: /^Games/ }).click();
    await page.getByRole('tab', { name: /^Sat/ }).click();
    await page.getByText('Full time').last().waitFor();
    await page.waitForTimeout(1000);
  },
  'Pick scores': async (page) => {
    await page.getByRole('button', { name: 'Next gameweek' }).click();
    await page.getByRole('link', { name: /^Pick scores/ }).click();
    await page.getByRole('button', { name: 'Pick', exact: true }).waitFor();
    await page.waitForTimeout(1000);
  },
  'Match-ups': async (page) => {
    await page.getByRole('button', { name: 'Next gameweek' }).click();
    await page.getByRole('link', { name: /^Matchup/ }).click();
    await page.getByText('LaLiga').last().waitFor();
    await page.waitForTimeout(1000);
  },
  'A football game': async (page) => {
    await page
      .getByRole('link', { name: /Full time/ })
      .first()
      .click();
    await page.getByText('Out of squads').waitFor();
  },
};
