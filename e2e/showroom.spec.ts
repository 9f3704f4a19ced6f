import { expect, expectNothingBuried, signIn, test } from './app';

test.use({
  build: 'dist/development',
  expectedErrors: /^WebSocket connection to \S+\/(hot|message)/, // nobody sends changes here
});

test('the showroom shows every piece of the kit', async ({ page }) => {
  test.slow(); // it draws every piece there is
  await page.goto('/Showroom'); // a new tab: its sign-in comes first
  await signIn(page, 'marie');
  await page.getByRole('radio', { name: 'French' }).click();
  const folders = page.getByRole('tab');
  await expect(folders).not.toHaveCount(0);
  for (let i = 0; i < (await folders.count()); i++) {
    await folders.nth(i).click();
    await expectNothingBuried(page);
  }
  // One piece that throws would stand in for the whole page.
  await expect(folders.first()).toBeVisible();
});
