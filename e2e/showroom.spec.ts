import { expect, expectNoNestedButtons, signIn, test } from './app';

test.use({
  build: 'dist/development',
  // The development build looks for a server that sends code updates, but there is none.
  expectedErrors: /^WebSocket connection to \S+\/(hot|message)/,
});

test('renders every component of the showroom', async ({ page }) => {
  test.slow();
  await page.goto('/Showroom'); // the new session is signed out, so the login screen comes first
  await signIn(page, 'marie');
  await page.getByRole('radio', { name: 'French' }).click();
  const folderTabs = page.getByRole('tab');
  await expect(folderTabs).not.toHaveCount(0);
  for (let i = 0; i < (await folderTabs.count()); i++) {
    await folderTabs.nth(i).click();
    await expectNoNestedButtons(page);
  }
  // If a component throws, the error message replaces the whole page.
  await expect(folderTabs.first()).toBeVisible();
});
