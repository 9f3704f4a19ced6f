import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { longLists } from './longLists';

test.use({ as: 'marie' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const search = async (page: Page) => {
  await press(page, 'Search');
  await page.getByRole('searchbox').fill('a');
};
/** The titles of the columns are back as soon as one scrolls up. */
const sortBy = (title: string) => async (page: Page) => {
  await page.mouse.wheel(0, -100);
  await press(page, title);
};

const questions: Record<string, (page: Page) => Promise<unknown>> = {
  'Pick scores': search,
  'Rewards of a gameweek': search,
  'Match-ups': sortBy('%CS'),
  'Candidates for a lineup': sortBy('L15'),
  'Football lineups with their cards': async (page) => {
    await press(page, 'Sort by');
    await page.getByRole('radio', { name: 'A-Z order' }).click();
  },
  'Scores of a player': async (page) => {
    await press(page, 'Filters');
    await page.getByRole('radio', { name: 'Home' }).click();
  },
};

/** What has been scrolled under the finger. */
const findScrolled = (page: Page) =>
  page.evaluateHandle(() => {
    let part = document.elementFromPoint(200, 500);
    while (part && !part.scrollTop) part = part.parentElement;
    return part;
  });

for (const [name, ask] of Object.entries(questions))
  test(`${name}: what is asked anew begins at its top`, async ({ page }) => {
    await page.goto('/');
    await longLists[name]!(page);
    await page.mouse.move(200, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 500);
      expect(await (await findScrolled(page)).evaluate((part) => part?.scrollTop)).toBeGreaterThan(400);
    }).toPass();
    const list = await findScrolled(page);
    await ask(page);
    await expect.poll(() => list.evaluate((part) => part?.scrollTop)).toBe(0);
  });
