import { expect, test } from './app';

test.use({ as: 'marie', expectedErrors: /500|Asked to fail/ });

test('a manager opens a game that runs, on a bad line at first, and finds his side again', async ({ page, api }) => {
  const openGame = () => page.getByRole('link', { name: /^Live .*ARS/ }).click();
  api.fault('POST_GAME_DETAILS', '500');
  await page.goto('/');
  await openGame();
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByRole('radio', { name: 'EVE' }).click();
  await expect(page.getByRole('button', { name: /Olvinho/ })).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await openGame();
  await expect(page.getByRole('radio', { name: 'EVE' })).toBeChecked();

  await page.getByRole('button', { name: /Olvinho/ }).click();
  await expect(page.getByText('Total goalkeeping')).toBeVisible();
  await page.getByRole('link', { name: /Live/ }).last().click();
  await expect(page.getByText('Total goalkeeping')).toBeHidden();
  await expect(page.getByRole('button', { name: /Olvinho/ })).toBeVisible();
});
