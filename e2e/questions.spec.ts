import type { Page } from '@playwright/test';
import type { ApiServer } from '../server/server';
import { expect, test } from './app';
import { longLists } from './longLists';
import { openRoute } from './openRoute';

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

const questions: [list: string, question: string, ask: (page: Page, api: ApiServer) => Promise<unknown>][] = [
  ['Pick scores', 'a search', search],
  ['Rewards of a gameweek', 'a search', search],
  ['Match-ups', 'another order', sortBy('%CS')],
  ['Candidates for a lineup', 'another order', sortBy('L15')],
  [
    'Pick scores',
    'cards of another scarcity',
    async (page) => {
      await press(page, 'Preferences');
      await page.getByText('Rare', { exact: true }).click();
    },
  ],
  [
    'Games of a Saturday',
    'a filter',
    async (page) => {
      await press(page, 'Filters');
      await page.getByRole('switch', { name: 'With gallery players' }).click();
    },
  ],
  [
    'Football lineups with their cards',
    'another order',
    async (page) => {
      await press(page, 'Sort by');
      await page.getByRole('radio', { name: 'A-Z order' }).click();
    },
  ],
  [
    'Players like another one',
    'a filter',
    async (page) => {
      await press(page, 'Filters');
      await page.getByRole('radio', { name: 'Midfielder' }).click();
    },
  ],
  [
    'Scores of a player',
    'a filter whose answer is awaited further down',
    async (page, api) => {
      api.delay('GET_PLAYER_DETAILED_STATS_ENDPOINT', 2000);
      await press(page, 'Filters');
      await page.getByRole('radio', { name: 'Home' }).click();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('radio', { name: 'Home' })).toBeHidden();
      await page.mouse.wheel(0, 500);
    },
  ],
];

/** What has been scrolled under the finger. */
const findScrolled = (page: Page) =>
  page.evaluateHandle(() => {
    let part = document.elementFromPoint(200, 500);
    while (part && !part.scrollTop) part = part.parentElement;
    return part;
  });
const scrollDown = async (page: Page) => {
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    expect(await (await findScrolled(page)).evaluate((part) => part?.scrollTop)).toBeGreaterThan(400);
  }).toPass();
  return findScrolled(page);
};

for (const [name, question, ask] of questions)
  test(`${name} begin at their top after ${question}`, async ({ page, api }) => {
    await page.goto('/');
    await longLists[name]!(page);
    const list = await scrollDown(page);
    await ask(page, api);
    await expect.poll(() => list.evaluate((part) => part?.scrollTop)).toBe(0);
  });

test('so do the watchlists that may hold a player', async ({ page }) => {
  const lists = Array.from({ length: 40 }, (_, id) => ({ id: String(id), name: `Rivals ${id}` }));
  await page.route('**/watchlists/links/player/*', (route) => route.fulfill({ json: lists }));
  await page.goto('/');
  await page.getByRole('link', { name: /^Games/ }).waitFor();
  await openRoute(page, 'PlayerLinksToWatchlistsModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
  await page.getByRole('checkbox').first().waitFor();
  const list = await scrollDown(page);
  await page.getByRole('searchbox').fill('rivals');
  await expect.poll(() => list.evaluate((part) => part?.scrollTop)).toBe(0);
});

test('a first look at the boxes leaves the reward cards where they were', async ({ page }) => {
  await page.goto('/');
  await longLists['Rewards of a gameweek']!(page);
  const list = await scrollDown(page);
  await page.getByRole('tab', { name: 'Boxes' }).click();
  await expect(page.getByText('Total boxes')).toBeVisible();
  await page.getByRole('tab', { name: 'Cards' }).click();
  await expect(page.getByText('Total boxes')).not.toBeInViewport();
  expect(await list.evaluate((part) => part?.scrollTop)).toBeGreaterThan(400);
});
