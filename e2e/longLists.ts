import type { Page } from '@playwright/test';

/** What `npm run bench` throws: a name, and the steps from the app's first screen to the long list. */
export const longLists: Record<string, (page: Page) => Promise<unknown>> = {
  'Live auctions': async (page) => {
    await page.getByRole('tab', { name: 'Market' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Watchlists of the community': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('tab', { name: 'Players watchlists' }).click();
    await page.getByRole('radio', { name: 'Community' }).click();
    await page.getByRole('switch', { name: 'Favorite' }).first().waitFor();
  },
  'Player rankings': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('tab', { name: 'Player rankings' }).click();
    await page.getByText('games started').first().waitFor();
  },
  'Players of a watchlist': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('link', { name: /^Everyone worth/ }).click();
    await page.getByText('Next opponent').first().waitFor();
  },
  'Players found by filters': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('button', { name: 'Search', exact: true }).last().click();
    await page.getByText('Next game').first().waitFor();
  },
  'Games of a Saturday': async (page) => {
    await page.getByRole('button', { name: 'Previous gameweek' }).click();
    await page.getByRole('link', { name: /^Games/ }).click();
    await page.getByRole('tab', { name: /^Sat/ }).click();
    await page.getByText('Full time').last().waitFor();
    await page.waitForTimeout(1000);
  },
};
