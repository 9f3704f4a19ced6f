import type { Page } from '@playwright/test';
import { expect, waitForNetworkIdle, signIn, test } from './app';

const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: /My club|Mon club/ }).click();
  await page.getByRole('button', { name: /Account settings|Paramètres du compte/ }).click();
};
const getOption = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).first();

test.use({ as: 'nina' });

test('changes the language immediately, and keeps it after a reload', async ({ page }) => {
  await page.goto('/');
  await openSettings(page);
  await getOption(page, 'Français').click();
  await expect(page.getByRole('heading', { name: 'Paramètres du compte' })).toBeVisible();
  await expect(getOption(page, 'Sombre')).toBeVisible();
  await waitForNetworkIdle(page);
  await page.reload();
  await openSettings(page);
  await expect(getOption(page, 'Français')).toBeChecked();
});

test("shows none of the previous user's data after another user signs in", async ({ page }) => {
  await page.goto('/');
  await openSettings(page);
  const username = page.getByText('nina', { exact: true });
  await expect(username.first()).toBeVisible(); // the covered gallery shows the name as well, so there are two matches
  await getOption(page, '$').click();
  await expect(getOption(page, '$')).toBeChecked();
  await page.getByRole('button', { name: 'Log out' }).click();
  await signIn(page, 'marie');
  await openSettings(page);
  await expect(page.getByText('marie@quillbit.example')).toBeVisible();
  await expect(username).toHaveCount(0);
  await expect(getOption(page, 'Ξ')).toBeChecked();
});

test.describe('when the server rejects a change', () => {
  test.use({ expectedErrors: /500|Simulated failure|deleteAccount/ });

  test('restores the currency and shows an error', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
    await getOption(page, '€').click();
    await expect(page.getByText('Save failed')).toBeVisible();
    await expect(getOption(page, 'Ξ')).toBeChecked();
  });

  test('keeps showing the error if another change succeeds in the meantime', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 1000);
    api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
    await getOption(page, '€').click();
    await getOption(page, 'Rare').click();
    await expect(getOption(page, 'Rare')).toBeChecked();
    await page.waitForTimeout(500); // a dismissed message would have faded by now
    expect(await page.getByText('Save failed').isVisible()).toBe(true);
  });

  test('keeps a typed email address, and saves it on the second try', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    await page.getByRole('button', { name: 'Edit account email' }).click();
    api.fault('VERIFY_EMAIL', '500');
    await page.getByRole('textbox', { name: 'Email' }).fill('nina@new.example');
    const saveButton = page.getByRole('button', { name: 'Save' });
    await saveButton.click();
    await expect(page.getByText('Save failed')).toBeVisible();
    await saveButton.click();
    await expect(saveButton).toBeHidden();
    await expect(page.getByText('nina@new.example')).toBeVisible();
  });

  test('deletes the account on the second try, after the bottom sheet was reopened', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    api.fault('POST_DELETE_ACCOUNT_ENDPOINT', '500');
    const openButton = page.getByRole('button', { name: 'Delete my Quillbit account' });
    const continueButton = page.getByRole('button', { name: 'Continue' });
    const deleteButton = page.getByRole('button', { name: 'Delete my account' });
    await openButton.click();
    await continueButton.dblclick(); // the delete button appears in the same place, and must not receive the second click
    expect(api.requests('POST_DELETE_ACCOUNT_ENDPOINT')).toEqual([]);
    await deleteButton.click();
    await expect(page.getByRole('alert')).toContainText('An error occurred');
    await expect(deleteButton).toBeDisabled();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await openButton.click();
    await continueButton.click();
    await deleteButton.click();
    await expect(page.getByRole('button', { name: 'Log in with Vexalo' })).toBeVisible();
  });
});

test('enables notifications if the browser grants permission', async ({ page, context }) => {
  await page.goto('/');
  await openSettings(page);
  const enableButton = page.getByRole('button', { name: 'Enable notifications' });
  await enableButton.waitFor();
  await context.grantPermissions(['notifications']);
  await enableButton.click();
  await expect(enableButton).toBeHidden();
  await expect(page.getByRole('switch', { name: 'Market events' })).toBeEnabled();
});

test.describe('with notification permission', () => {
  test.use({ permissions: ['notifications'] });

  test('turns on market notifications and selects game notifications', async ({ page }) => {
    await page.goto('/');
    await openSettings(page);
    await page.getByRole('switch', { name: 'Market events' }).click();
    await expect(page.getByRole('switch', { name: 'Market events' })).toBeChecked();
    await page.getByRole('button', { name: /Game events/ }).click();
    await page.getByRole('checkbox', { name: 'Starting lineups announcement' }).click();
    await expect(page.getByText('1 active notification', { exact: true }).last()).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await expect(page.getByRole('button', { name: 'Game events 1 active notification' })).toBeVisible();
  });
});
