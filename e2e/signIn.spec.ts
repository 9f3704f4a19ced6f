import { expect, settled, signIn, test } from './app';

test('whoever signs in through the outside game sees the tabs, and still does after a new start', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'marie');
  await page.getByRole('tab', { name: 'Market' }).click();
  await expect(page.getByRole('heading', { name: 'Market' })).toBeVisible();

  await settled(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test.describe('refused', () => {
  test.use({ expectedErrors: /401|Unauthorized|No code provided/ });

  test('a password that is refused twice is told twice', async ({ page }) => {
    await page.goto('/');
    const legacy = page.getByRole('button', { name: 'Log in with a legacy account' });
    for (const password of ['typo', 'another']) {
      await legacy.click();
      await page.getByRole('textbox', { name: 'Username' }).fill('marie');
      await page.keyboard.press('Tab');
      await page.keyboard.type(password);
      await page.keyboard.press('Enter');
      await expect(page.getByRole('heading', { name: 'Log in failed' })).toBeVisible();
      await page.mouse.click(200, 50); // beside it
      await page.getByRole('button', { name: 'Ok, got it' }).click();
      await expect(page.getByRole('heading', { name: 'Log in failed' })).toBeHidden();
    }
  });

  test('an account that is not linked is told so, and another one can sign in', async ({ page }) => {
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

test('a new manager accepts the terms once', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'tom');
  const next = page.getByRole('button', { name: 'Continue' });
  await expect(next).toBeDisabled();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await page.getByRole('checkbox').click();
  await next.click();
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
  await settled(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test.describe('with a sign-in that the server has ended', () => {
  test.use({ as: 'marie', expectedErrors: /401|Unauthorized/ });
  test('the app starts with the login', async ({ page, api }) => {
    api.tokenLife(0);
    api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', '401');
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Log in with Vexalo' })).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);
  });
});
