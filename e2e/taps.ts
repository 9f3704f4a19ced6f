import type { Locator, Page } from '@playwright/test';

export interface Tap {
  /** Opens the screen that has the button. */
  open: (page: Page) => Promise<unknown>;
  button: (page: Page) => Locator;
  /** Text or label that appears only after the tap. */
  expectedText: string;
  /** Returns to the screen that has the button. */
  back: (page: Page) => Promise<unknown>;
}

const getTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const getButton = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** Taps that `npm run bench` measures, by name. */
export const taps: Record<string, Tap> = {
  'Auction filters': {
    open: async (page) => {
      await getTab(page, 'Market').click();
      await page.getByText('Floor').first().waitFor();
    },
    button: (page) => page.getByRole('button', { name: /Filters$/ }).last(),
    expectedText: 'Goalkeeper',
    back: (page) => getButton(page, 'Close').click(),
  },
  'Next gameweek': {
    open: async (page) => {
      await getButton(page, 'Next gameweek').click();
      await page.getByRole('link', { name: /^Pick scores/ }).waitFor();
      await getButton(page, 'Previous gameweek').click();
      await page.getByRole('link', { name: /^Leaderboards/ }).waitFor();
    },
    button: (page) => getButton(page, 'Next gameweek'),
    expectedText: 'Pick scores',
    back: (page) => getButton(page, 'Previous gameweek').click(),
  },
  'Previously opened tab': {
    open: async (page) => {
      await getTab(page, 'Market').click();
      await page.getByText('Floor').first().waitFor();
      await getTab(page, 'GW Center').click();
    },
    button: (page) => getTab(page, 'Market'),
    expectedText: 'Floor',
    back: (page) => getTab(page, 'GW Center').click(),
  },
  'Player page': {
    open: async (page) => {
      await getTab(page, 'Scout').click();
      await getTab(page, 'Player rankings').click();
      await page.getByText('games started').first().waitFor();
    },
    button: (page) => page.getByRole('button', { name: / Available / }).first(),
    expectedText: 'Scores',
    back: (page) => page.goBack(),
  },
};
