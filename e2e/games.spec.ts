import type { Page } from '@playwright/test';
import { expect, settled, test } from './app';
import { prepareLeaving } from './leaveApp';

// A new start cuts off pictures that are on their way, and a sign-in is renewed after some hours.
test.use({ as: 'marie', expectedErrors: /401|500|Asked to fail|\/img\// });

/** Apart from the landing page, which stays below. */
const openGames = async (page: Page) => {
  await page.getByRole('link', { name: /^Games/ }).click();
  return page
    .locator('div')
    .filter({ has: page.getByRole('tablist') })
    .filter({ hasText: 'All games' })
    .last();
};

test('a manager pins a game of today and chooses what he sees', async ({ page, api }) => {
  await page.goto('/');
  const games = await openGames(page);
  await expect(games.getByRole('tab', { name: 'Sat. 12' })).toHaveAttribute('aria-selected', 'true');

  const pin = games.getByRole('switch', { name: 'Pinned' }).first();
  api.fault('POST_PIN_GAME', '500');
  await pin.click();
  await expect(page.getByText('Save failed')).toBeVisible();
  await expect(pin).not.toBeChecked();
  await pin.click();
  await expect(games.getByRole('heading', { name: '1 Pinned game' })).toBeAttached();

  await page.getByRole('button', { name: 'Filters' }).click();
  const all = Number.parseInt((await page.getByText(/^\d+ results?$/).textContent()) ?? '', 10);
  await page.getByRole('switch', { name: 'With gallery players' }).click();
  await expect(page.getByText(/^\d+ results?$/)).not.toHaveText(`${all} results`);

  await settled(page);
  await page.reload();
  await openGames(page);
  await page.getByRole('button', { name: /Filters/ }).click();
  await expect(page.getByRole('switch', { name: 'With gallery players' })).toBeChecked();
});

test('back on the next day, one finds its games, later also those of the day that one has chosen since', async ({
  page,
  api,
}) => {
  const sleep = await prepareLeaving(page, api);
  const day = (name: RegExp) => page.getByRole('tab', { name });
  await page.goto('/');
  await openGames(page);
  await day(/^Fri/).click();
  await sleep(5);
  await expect(day(/^Fri/)).toHaveAttribute('aria-selected', 'true');
  await day(/^Sat/).click();
  await sleep(12);
  await expect(day(/^Sun/)).toHaveAttribute('aria-selected', 'true');
  // The same if he had left the page before.
  await page.goBack();
  await sleep(24);
  await openGames(page);
  await expect(day(/^Mon/)).toHaveAttribute('aria-selected', 'true');
  await day(/^Sun/).click();
  await page.goBack();
  await openGames(page);
  await expect(day(/^Sun/)).toHaveAttribute('aria-selected', 'true');
  // The next gameweek has begun.
  await sleep(24);
  await expect(day(/^Tue/)).toHaveAttribute('aria-selected', 'true');
  // Late games go on after midnight.
  await sleep(20);
  await sleep(1);
  await page.goBack();
  await openGames(page);
  await expect(day(/^Tue/)).toHaveAttribute('aria-selected', 'true');
  // They don't go on until the morning, whatever he has looked at by night.
  await day(/^Wed/).click();
  await day(/^Tue/).click();
  await page.goBack();
  await sleep(2.9);
  await openGames(page);
  await expect(day(/^Wed/)).toHaveAttribute('aria-selected', 'true');
});

test.describe('after a flight', () => {
  test.use({ timezoneId: '' });

  test('the games of a gameweek stand under the days of the new time zone', async ({ page, api }) => {
    const leave = await prepareLeaving(page, api, 'America/New_York');
    const day = (name: string) => page.getByRole('tab', { name });
    const game = page.getByText('Leverkusen');
    await page.goto('/');
    for (const gameweek of ['GW 58', 'GW 57']) {
      await page.getByRole('button', { name: 'Previous gameweek' }).click();
      await expect(page.getByText(gameweek)).toBeVisible();
    }
    await openGames(page);
    await expect(day('Fri. 4')).toHaveAttribute('aria-selected', 'true');
    await expect(game).toBeVisible();

    await leave(1, 'Asia/Tokyo');
    await expect(day('Tue. 8')).toBeVisible();
    await expect(day('Fri. 4')).toHaveAttribute('aria-selected', 'true');
    await expect(game).toBeHidden();
    await day('Sat. 5').click();
    await expect(game).toBeVisible();

    // Hours later one finds the games of today, as without a flight.
    await leave(19, 'Europe/Paris');
    await expect(day('Sun. 13')).toHaveAttribute('aria-selected', 'true');
  });
});
