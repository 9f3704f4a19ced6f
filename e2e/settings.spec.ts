import type { Page } from '@playwright/test';
import { expect, settled, signIn, test } from './app';

const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: /My club|Mon club/ }).click();
  await page.getByRole('button', { name: /Account settings|Paramètres du compte/ }).click();
};
const choice = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).first();

test.use({ as: 'nina' });

test('a new language is there at once, and after a new start', async ({ page }) => {
  await page.goto('/');
  await openSettings(page);
  await choice(page, 'Français').click();
  await expect(page.getByRole('heading', { name: 'Paramètres du compte' })).toBeVisible();
  await expect(choice(page, 'Sombre')).toBeVisible();
  await settled(page);
  await page.reload();
  await openSettings(page);
  await expect(choice(page, 'Français')).toBeChecked();
});

test('the next manager finds nothing of the last one', async ({ page }) => {
  await page.goto('/');
  await openSettings(page);
  const nina = page.getByText('nina', { exact: true });
  await expect(nina.first()).toBeVisible(); // in the gallery below, and here
  await choice(page, '$').click();
  await expect(choice(page, '$')).toBeChecked();
  await page.getByRole('button', { name: 'Log out' }).click();
  await signIn(page, 'marie');
  await openSettings(page);
  await expect(page.getByText('marie@quillbit.example')).toBeVisible();
  await expect(nina).toHaveCount(0);
  await expect(choice(page, 'Ξ')).toBeChecked();
});

test.describe('when the server refuses', () => {
  test.use({ expectedErrors: /500|Asked to fail|deleteAccount/ });

  test('a currency stays as it was, and the manager is told', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
    await choice(page, '€').click();
    await expect(page.getByText('Save failed')).toBeVisible();
    await expect(choice(page, 'Ξ')).toBeChecked();
  });

  test('it stays told when the next choice, made meanwhile, is accepted', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 1000);
    api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
    await choice(page, '€').click();
    await choice(page, 'Rare').click();
    await expect(choice(page, 'Rare')).toBeChecked();
    await page.waitForTimeout(500); // it would fade
    expect(await page.getByText('Save failed').isVisible()).toBe(true);
  });

  test('a typed e-mail address stays, and can be saved again', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    await page.getByRole('button', { name: 'Edit account email' }).click();
    api.fault('VERIFY_EMAIL', '500');
    await page.getByRole('textbox', { name: 'Email' }).fill('nina@new.example');
    const save = page.getByRole('button', { name: 'Save' });
    await save.click();
    await expect(page.getByText('Save failed')).toBeVisible();
    await save.click();
    await expect(save).toBeHidden();
    await expect(page.getByText('nina@new.example')).toBeVisible();
  });

  test('an account is deleted at the second press of a sheet that is opened again', async ({ page, api }) => {
    await page.goto('/');
    await openSettings(page);
    api.fault('POST_DELETE_ACCOUNT_ENDPOINT', '500');
    const open = page.getByRole('button', { name: 'Delete my Quillbit account' });
    const proceed = page.getByRole('button', { name: 'Continue' });
    const remove = page.getByRole('button', { name: 'Delete my account' });
    await open.click();
    await proceed.dblclick(); // the button that deletes comes in its place
    expect(api.requests('POST_DELETE_ACCOUNT_ENDPOINT')).toEqual([]);
    await remove.click();
    await expect(page.getByRole('alert')).toContainText('An error occurred');
    await expect(remove).toBeDisabled();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await open.click();
    await proceed.click();
    await remove.click();
    await expect(page.getByRole('button', { name: 'Log in with Vexalo' })).toBeVisible();
  });
});

test('notifications that are allowed when the browser asks once more are on at once', async ({ page, context }) => {
  await page.goto('/');
  await openSettings(page);
  const enable = page.getByRole('button', { name: 'Enable notifications' });
  await enable.waitFor();
  await context.grantPermissions(['notifications']);
  await enable.click();
  await expect(enable).toBeHidden();
  await expect(page.getByRole('switch', { name: 'Market events' })).toBeEnabled();
});

test.describe('on a phone that allows notifications', () => {
  test.use({ permissions: ['notifications'] });

  test("the market's are switched, and those of games chosen", async ({ page }) => {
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
