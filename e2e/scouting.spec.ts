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
