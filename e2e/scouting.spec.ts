import { expect, test } from './app';

test.use({ as: 'marie' });

test('finds a player by name, opens them, and adds them to the recent searches', async ({ page }) => {
  await page.goto('/');
  const scoutTab = page.getByRole('tab', { name: 'Scout' });
  await scoutTab.click();
  await expect(page.getByRole('heading', { name: 'GW Performers' })).toBeVisible();
  await scoutTab.click(); // tapping the open tab focuses the search field
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.keyboard.type('milo');
  await page.getByRole('button', { name: 'Milo Chaveval Man City' }).click();
  await expect(page.getByRole('heading', { name: 'Milo Chaveval' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('searchbox')).toHaveValue('');
  await page.getByRole('searchbox').click();
  await expect(page.getByRole('button', { name: /^Milo Chaveval/ })).toBeVisible();
});

test('shows new search results from the top, even if they arrive late', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('searchbox').fill('an');
  const playersHeading = page.getByRole('heading', { name: 'Players', exact: true });
  await expect(playersHeading).toBeInViewport();
  api.delay('GET_AUTOCOMPLETE_SEARCH_ENDPOINT', 1500);
  await page.getByRole('searchbox').fill('ant');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 5000);
  await expect(playersHeading).not.toBeInViewport();
  await expect(page.getByRole('button', { name: 'Federico Santrazzo Everton' })).toBeInViewport();
});

test('opens a basketball game from a team found by search', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('searchbox').fill('bulls');
  await page.getByRole('button', { name: 'Clear', exact: true }).click();
  await page.keyboard.type('lakers');
  await page.getByRole('button', { name: /^Los Angeles Lakers/ }).click();
  await page
    .getByRole('button', { name: /^LAL – / })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Box score' })).toBeVisible();
});
