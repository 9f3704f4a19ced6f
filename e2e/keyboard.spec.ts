import { expect, test } from './app';

test.use({ as: 'marie' });

test('moves the focus to the title of a new bottom sheet, keeps it inside, and then returns it to the button', async ({
  page,
}) => {
  await page.goto('/');
  const sportButton = page.getByRole('button', { name: 'Sport' });
  await sportButton.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Sport' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
  const lastOption = page.getByRole('radio', { name: 'Baseball' });
  for (let i = 0; i < 3; i++) await page.keyboard.press('Tab');
  await expect(lastOption).toBeFocused();
  // After the last element of the bottom sheet, the focus must not move to the screen below.
  for (let i = 0; i < 3; i++) await page.keyboard.press('Tab');
  expect(await page.evaluate(() => document.activeElement?.closest('[aria-hidden="true"]'))).toBeNull();
  await page.keyboard.press('Escape');
  await expect(sportButton).toBeFocused();
  await expect(lastOption).toHaveCount(0);

  await page.getByRole('link', { name: /^Games/ }).focus();
  await page.keyboard.press('Enter');
  const sundayTab = page.getByRole('tab', { name: /^Sun/ });
  await sundayTab.focus();
  await page.keyboard.press('Space');
  await expect(sundayTab).toHaveAttribute('aria-selected', 'true');
});

test('pins and unpins a game with the space bar', async ({ page }) => {
  await page.goto('/');
  const pinSwitch = page.getByRole('switch', { name: /^Pinned/ }).first();
  for (const isOn of [true, false]) {
    await pinSwitch.focus();
    await page.keyboard.press('Space');
    await expect(pinSwitch).toBeChecked({ checked: isOn });
  }
});

test("closes a basketball player's stats with Escape", async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /^Harry Quillsby/ }).click();
  const totalHeading = page.getByRole('heading', { name: 'Total' });
  await expect(totalHeading).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(totalHeading).toHaveCount(0);
});
