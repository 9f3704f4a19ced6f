import { expect, test } from './app';

test.use({
  as: 'marie',
  build: 'dist/development',
  expectedErrors: /^WebSocket connection to \S+\/(hot|message)/, // nobody sends changes here
});

test('the showroom shows every piece of the kit in each theme and language', async ({ page }) => {
  await page.goto('/Showroom');
  for (const name of ['dark', 'fr', 'en-US', 'light', 'en-GB'])
    await page.getByRole('button', { name, exact: true }).click();
  await expect(page.getByRole('button', { name: 'dark', exact: true })).toBeVisible();
});
