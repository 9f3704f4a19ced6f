import type { Locator, Page } from '@playwright/test';

export interface Press {
  /** The way to the button. */
  open: (page: Page) => Promise<unknown>;
  button: (page: Page) => Locator;
  /** A text or a label of what the press is for; it is not there before. */
  brings: string;
  /** Back to where the button is. */
  back: (page: Page) => Promise<unknown>;
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** What `npm run bench` presses, with data that the app holds already. */
export const presses: Record<string, Press> = {
  'Filters of the auctions': {
    open: async (page) => {
      await tab(page, 'Market').click();
      await page.getByText('Floor').first().waitFor();
    },
    button: (page) => page.getByRole('button', { name: /Filters$/ }).last(),
    brings: 'Goalkeeper',
    back: (page) => button(page, 'Close').click(),
  },
  'Another gameweek': {
    open: async (page) => {
      await button(page, 'Next gameweek').click();
      await page.getByRole('link', { name: /^Pick scores/ }).waitFor();
      await button(page, 'Previous gameweek').click();
      await page.getByRole('link', { name: /^Leaderboards/ }).waitFor();
    },
    button: (page) => button(page, 'Next gameweek'),
    brings: 'Pick scores',
    back: (page) => button(page, 'Previous gameweek').click(),
  },
  'A tab that was open before': {
    open: async (page) => {
      await tab(page, 'Market').click();
      await page.getByText('Floor').first().waitFor();
      await tab(page, 'GW Center').click();
    },
    button: (page) => tab(page, 'Market'),
    brings: 'Floor',
    back: (page) => tab(page, 'GW Center').click(),
  },
  'A player’s page': {
    open: async (page) => {
      await tab(page, 'Scout').click();
      await tab(page, 'Player rankings').click();
      await page.getByText('games started').first().waitFor();
    },
    button: (page) => page.getByRole('button', { name: / Available / }).first(),
    brings: 'Scores',
    back: (page) => page.goBack(),
  },
};
