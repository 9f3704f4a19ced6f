import type { Page } from '@playwright/test';
import { expect, waitForNetworkIdle, test } from './app';
import { createLeaveForHours } from './createLeaveForHours';

// These errors are expected. Reloading the page aborts images that are still loading, and access tokens expire after an
// hour.
test.use({ as: 'marie', expectedErrors: /401|500|Simulated failure|\/img\// });

/** Opens the list of games. Returns a locator for its screen, because the landing page stays mounted below it. */
const openGames = async (page: Page) => {
  await page.getByRole('link', { name: /^Games/ }).click();
  return page
    .locator('div')
    .filter({ has: page.getByRole('tablist') })
    .filter({ hasText: 'All games' })
    .last();
};

test("pins one of today's games, and keeps the filters after a reload", async ({ page, api }) => {
  await page.goto('/');
  const gamesScreen = await openGames(page);
  await expect(gamesScreen.getByRole('tab', { name: 'Sat. 12' })).toHaveAttribute('aria-selected', 'true');

  const pinSwitch = gamesScreen.getByRole('switch', { name: 'Pinned' }).first();
  api.fault('POST_PIN_GAME', '500');
  await pinSwitch.click();
  await expect(page.getByText('Save failed')).toBeVisible();
  await expect(pinSwitch).not.toBeChecked();
  await pinSwitch.click();
  await expect(gamesScreen.getByRole('heading', { name: '1 Pinned game' })).toBeAttached();

  await page.getByRole('button', { name: 'Filters' }).click();
  const totalCount = Number.parseInt((await page.getByText(/^\d+ results?$/).textContent()) ?? '', 10);
  await page.getByRole('switch', { name: 'With gallery players' }).click();
  await expect(page.getByText(/^\d+ results?$/)).not.toHaveText(`${totalCount} results`);

  await waitForNetworkIdle(page);
  await page.reload();
  await openGames(page);
  await page.getByRole('button', { name: /Filters/ }).click();
  await expect(page.getByRole('switch', { name: 'With gallery players' })).toBeChecked();
});

test('selects the new day from 3 a.m. on, unless the user has selected another one since', async ({ page, api }) => {
  const leaveForHours = await createLeaveForHours(page, api);
  const getDayTab = (name: RegExp) => page.getByRole('tab', { name });
  await page.goto('/');
  await openGames(page);
  await getDayTab(/^Fri/).click();
  await leaveForHours(5);
  await expect(getDayTab(/^Fri/)).toHaveAttribute('aria-selected', 'true');
  await getDayTab(/^Sat/).click();
  await leaveForHours(12);
  await expect(getDayTab(/^Sun/)).toHaveAttribute('aria-selected', 'true');
  // The current day is also selected if the games were closed before the user left the app.
  await page.goBack();
  await leaveForHours(24);
  await openGames(page);
  await expect(getDayTab(/^Mon/)).toHaveAttribute('aria-selected', 'true');
  await getDayTab(/^Sun/).click();
  await page.goBack();
  await openGames(page);
  await expect(getDayTab(/^Sun/)).toHaveAttribute('aria-selected', 'true');
  // The current day is selected even if it belongs to the next gameweek.
  await leaveForHours(24);
  await expect(getDayTab(/^Tue/)).toHaveAttribute('aria-selected', 'true');
  // Late games continue after midnight, so their day stays selected.
  await leaveForHours(20);
  await leaveForHours(1);
  await page.goBack();
  await openGames(page);
  await expect(getDayTab(/^Tue/)).toHaveAttribute('aria-selected', 'true');
  // From 3 a.m. on, the new day is selected, even if the user chose another one during the night.
  await getDayTab(/^Wed/).click();
  await getDayTab(/^Tue/).click();
  await page.goBack();
  await leaveForHours(2.9);
  await openGames(page);
  await expect(getDayTab(/^Wed/)).toHaveAttribute('aria-selected', 'true');
});

test.describe('after a time zone change', () => {
  test.use({ timezoneId: '' });

  test('groups the games of a gameweek by the days of the new time zone', async ({ page, api }) => {
    const leaveForHours = await createLeaveForHours(page, api, 'America/New_York');
    const getDayTab = (name: string) => page.getByRole('tab', { name });
    const game = page.getByText('Leverkusen');
    await page.goto('/');
    for (const gameweek of ['GW 58', 'GW 57']) {
      await page.getByRole('button', { name: 'Previous gameweek' }).click();
      await expect(page.getByText(gameweek)).toBeVisible();
    }
    await openGames(page);
    await expect(getDayTab('Fri. 4')).toHaveAttribute('aria-selected', 'true');
    await expect(game).toBeVisible();

    await leaveForHours(1, 'Asia/Tokyo');
    await expect(getDayTab('Tue. 8')).toBeVisible();
    await expect(getDayTab('Fri. 4')).toHaveAttribute('aria-selected', 'true');
    await expect(game).toBeHidden();
    await getDayTab('Sat. 5').click();
    await expect(game).toBeVisible();

    // After many hours away, the current day is selected, just as without a time zone change.
    await leaveForHours(19, 'Europe/Paris');
    await expect(getDayTab('Sun. 13')).toHaveAttribute('aria-selected', 'true');
  });
});
