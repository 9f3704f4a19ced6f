import { expect, test } from './app';

test.use({ as: 'marie' });

test('a player is found by typing, opened, and remembered', async ({ page }) => {
  await page.goto('/');
  const scout = page.getByRole('tab', { name: 'Scout' });
  await scout.click();
  await expect(page.getByRole('heading', { name: 'GW Performers' })).toBeVisible();
  await scout.click(); // a press more means the search
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.keyboard.type('milo');
  await page.getByRole('button', { name: 'Milo Chaveval Man City' }).click();
  await expect(page.getByRole('heading', { name: 'Milo Chaveval' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('searchbox')).toHaveValue('');
  await page.getByRole('searchbox').click();
  await expect(page.getByRole('button', { name: /^Milo Chaveval/ })).toBeVisible();
});

test('what is found by one letter more begins at its top, however late', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scout' }).click();
  await page.getByRole('searchbox').fill('an');
  const players = page.getByRole('heading', { name: 'Players', exact: true });
  await expect(players).toBeInViewport();
  api.delay('GET_AUTOCOMPLETE_SEARCH_ENDPOINT', 1500);
  await page.getByRole('searchbox').fill('ant');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 5000);
  await expect(players).not.toBeInViewport();
  await expect(page.getByRole('button', { name: 'Federico Santrazzo Everton' })).toBeInViewport();
});

test('a basketball club that was found opens its games as those of basketball', async ({ page }) => {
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
