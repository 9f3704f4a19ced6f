import { expect, waitForNetworkIdle, signIn, test } from './app';

test('signs in with Vexalo, and stays signed in after a reload', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'marie');
  await page.getByRole('tab', { name: 'Market' }).click();
  await expect(page.getByRole('heading', { name: 'Market' })).toBeVisible();

  await waitForNetworkIdle(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test.describe('when the sign-in fails', () => {
  test.use({ expectedErrors: /401|Unauthorized|No code provided/ });

  test('shows an error after each wrong password', async ({ page }) => {
    await page.goto('/');
    const legacyLogin = page.getByRole('button', { name: 'Log in with a legacy account' });
    for (const password of ['typo', 'another']) {
      await legacyLogin.click();
      await page.getByRole('textbox', { name: 'Username' }).fill('marie');
      await page.keyboard.press('Tab');
      await page.keyboard.type(password);
      await page.keyboard.press('Enter');
      await expect(page.getByRole('heading', { name: 'Log in failed' })).toBeVisible();
      await page.mouse.click(200, 50); // a tap outside doesn't close the message
      await page.getByRole('button', { name: 'Ok, got it' }).click();
      await expect(page.getByRole('heading', { name: 'Log in failed' })).toBeHidden();
    }
  });

  test("shows an error for an account that isn't linked, and lets another one sign in", async ({ page }) => {
    await page.goto('/');
    await signIn(page, 'lea');
    await expect(page.getByRole('heading', { name: 'Expired account' })).toBeVisible();
    await page.getByRole('button', { name: 'Ok, got it' }).click();
    await signIn(page, 'no code');
    await expect(page.getByRole('alert')).toHaveText('Login failed, please try again.');
    await signIn(page, 'marie');
    await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
  });
});

test('asks a new user only once to accept the terms', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'tom');
  const continueButton = page.getByRole('button', { name: 'Continue' });
  await expect(continueButton).toBeDisabled();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await page.getByRole('checkbox').click();
  await continueButton.click();
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
  await waitForNetworkIdle(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test.describe('with an expired session', () => {
  test.use({ as: 'marie', expectedErrors: /401|Unauthorized/ });
  test('starts with the login screen', async ({ page, api }) => {
    api.tokenLife(0);
    api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', '401');
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Log in with Vexalo' })).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);
  });
});
