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
  'Players found by filters': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('button', { name: 'Search', exact: true }).last().click();
    await page.getByText('Next game').first().waitFor();
  },
  'Cards of the gallery': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gallery management' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Games of a Saturday': async (page) => {
    await page.getByRole('button', { name: 'Previous gameweek' }).click();
    await page.getByRole('link', { name: /^Games/ }).click();
    await page.getByRole('tab', { name: /^Sat/ }).click();
    await page.getByText('Full time').last().waitFor();
    await page.waitForTimeout(1000);
  },
  'Football lineups with their cards': async (page) => {
    await page.getByRole('link', { name: /^Vexalo results/ }).click();
    await page.getByText('Detailed view').waitFor();
  },
  'A football game': async (page) => {
    await page
      .getByRole('link', { name: /Full time/ })
      .first()
      .click();
    await page.getByText('Out of squads').waitFor();
  },
};
