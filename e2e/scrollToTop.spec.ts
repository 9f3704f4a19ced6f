import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { longListOpeners } from './longListOpeners';
import { openRoute } from './openRoute';

test.use({ as: 'marie' });

const clickButton = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const searchList = async (page: Page) => {
  await clickButton(page, 'Search');
  await page.getByRole('searchbox').fill('a');
};
/** Sorts a list by tapping a column header. Scrolls up a little first, because that shows the headers again. */
const sortBy = (title: string) => async (page: Page) => {
  await page.mouse.wheel(0, -100);
  await clickButton(page, title);
};

const listChanges: [list: string, change: string, applyChange: (page: Page) => Promise<unknown>][] = [
  ['Pick scores', 'a search', searchList],
  ['Gameweek rewards', 'a search', searchList],
  ['Match-ups', 'sorting', sortBy('%CS')],
  ['Lineup candidates', 'sorting', sortBy('L15')],
  [
    'Pick scores',
    'selecting another scarcity',
    async (page) => {
      await clickButton(page, 'Preferences');
      await page.getByText('Rare', { exact: true }).click();
    },
  ],
  [
    'Saturday games',
    'filtering',
    async (page) => {
      await clickButton(page, 'Filters');
      await page.getByRole('switch', { name: 'With gallery players' }).click();
    },
  ],
  [
    'Football lineups with cards',
    'sorting',
    async (page) => {
      await clickButton(page, 'Sort by');
      await page.getByRole('radio', { name: 'A-Z order' }).click();
    },
  ],
  [
    'Similar players',
    'filtering',
    async (page) => {
      await clickButton(page, 'Filters');
      await page.getByRole('radio', { name: 'Midfielder' }).click();
    },
  ],
  [
    'Player scores',
    'filtering, even if the response arrives after more scrolling',
    async (page) => {
      let releaseScores = () => {};
      const scoresReleased = new Promise<void>((resolve) => (releaseScores = resolve));
      await page.route('**/players/detailedStats/**', async (route) => {
        await scoresReleased;
        await route.continue();
      });
      await clickButton(page, 'Filters');
      await page.getByRole('radio', { name: 'Home' }).click();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('radio', { name: 'Home' })).toBeHidden();
      await scrollDown(page);
      releaseScores();
    },
  ],
];

/** Returns the list in the middle of the screen, which is the innermost element that is scrolled. */
const getScrolledElement = (page: Page) =>
  page.evaluateHandle(() => {
    let element = document.elementFromPoint(200, 500);
    while (element && !element.scrollTop) element = element.parentElement;
    return element;
  });
const scrollDown = async (page: Page) => {
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    expect(await (await getScrolledElement(page)).evaluate((element) => element?.scrollTop)).toBeGreaterThan(400);
  }).toPass();
  return getScrolledElement(page);
};

for (const [name, change, applyChange] of listChanges)
  test(`${name} scroll to the top after ${change}`, async ({ page }) => {
    await page.goto('/');
    await longListOpeners[name]!(page);
    const list = await scrollDown(page);
    await applyChange(page);
    await expect.poll(() => list.evaluate((element) => element?.scrollTop)).toBe(0);
  });

test('scrolls the watchlists for a player to the top after a search', async ({ page }) => {
  const watchlists = Array.from({ length: 40 }, (_, id) => ({ id: String(id), name: `Rivals ${id}` }));
  await page.route('**/watchlists/links/player/*', (route) => route.fulfill({ json: watchlists }));
  await page.goto('/');
  await page.getByRole('link', { name: /^Games/ }).waitFor();
  await openRoute(page, 'PlayerLinksToWatchlistsModal', { playerId: 'p00120', playerName: 'Jude Yarverley' });
  await page.getByRole('checkbox').first().waitFor();
  const list = await scrollDown(page);
  await page.getByRole('searchbox').fill('rivals');
  await expect.poll(() => list.evaluate((element) => element?.scrollTop)).toBe(0);
});

test('keeps the scroll position of the reward cards when the user switches to the boxes and back', async ({ page }) => {
  await page.goto('/');
  await longListOpeners['Gameweek rewards']!(page);
  const list = await scrollDown(page);
  await page.getByRole('tab', { name: 'Boxes' }).click();
  await expect(page.getByText('Total boxes')).toBeVisible();
  await page.getByRole('tab', { name: 'Cards' }).click();
  await expect(page.getByText('Total boxes')).not.toBeInViewport();
  expect(await list.evaluate((element) => element?.scrollTop)).toBeGreaterThan(400);
});
