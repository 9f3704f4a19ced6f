import type { Page } from '@playwright/test';

export interface Press {
  /** The way to the button. */
  open: (page: Page) => Promise<unknown>;
  press: (page: Page) => Promise<unknown>;
  /** A text or a label of what the press is for; it is not there before. */
  brings: string;
  /** Back to where the button is. */
  back: (page: Page) => Promise<unknown>;
  /** Milliseconds until it is there. */
  goal: number;
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** What `npm run bench` presses, with data that the app holds already. */
export const presses: Record<string, Press> = {
  'Filters of the auctions': {
    open: async (page) => {
      await tab(page, 'Market');
      await page.getByText('Floor').first().waitFor();
    },
    press: (page) =>
      page
        .getByRole('button', { name: /Filters$/ })
        .last()
        .click(),
    brings: 'Goalkeeper',
    back: (page) => button(page, 'Close'),
    goal: 300,
  },
  'Another gameweek': {
    open: async (page) => {
      await button(page, 'Next gameweek');
      await page.getByRole('link', { name: /^Pick scores/ }).waitFor();
      await button(page, 'Previous gameweek');
      await page.getByRole('link', { name: /^Leaderboards/ }).waitFor();
    },
    press: (page) => button(page, 'Next gameweek'),
    brings: 'Pick scores',
    back: (page) => button(page, 'Previous gameweek'),
    goal: 200,
  },
  'A tab that was open before': {
    open: async (page) => {
      await tab(page, 'Market');
      await page.getByText('Floor').first().waitFor();
      await tab(page, 'GW Center');
    },
    press: (page) => tab(page, 'Market'),
    brings: 'Floor',
    back: (page) => tab(page, 'GW Center'),
    goal: 100,
  },
  'A player’s page': {
    open: async (page) => {
      await tab(page, 'Scout');
      await tab(page, 'Player rankings');
      await page.getByText('games started').first().waitFor();
    },
    press: (page) =>
      page
        .getByRole('button', { name: / Available / })
        .first()
        .click(),
    brings: 'Scores',
    back: (page) => page.goBack(),
    goal: 300,
  },
};
