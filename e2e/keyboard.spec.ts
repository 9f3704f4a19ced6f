import { expect, test } from './app';

test.use({ as: 'marie' });

test('the keyboard goes into a sheet by its title, stays there, and comes back to the button', async ({ page }) => {
  await page.goto('/');
  const opener = page.getByRole('button', { name: 'Sport' });
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Sport' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
  const lastSport = page.getByRole('radio', { name: 'Baseball' });
  for (let i = 0; i < 3; i++) await page.keyboard.press('Tab');
  await expect(lastSport).toBeFocused();
  // Past the end and round again: nothing below the sheet takes the keyboard.
  for (let i = 0; i < 3; i++) await page.keyboard.press('Tab');
  expect(await page.evaluate(() => document.activeElement?.closest('[aria-hidden="true"]'))).toBeNull();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  await expect(lastSport).toHaveCount(0);

  await page.getByRole('link', { name: /^Games/ }).focus();
  await page.keyboard.press('Enter');
  const sunday = page.getByRole('tab', { name: /^Sun/ });
  await sunday.focus();
  await page.keyboard.press('Space');
  await expect(sunday).toHaveAttribute('aria-selected', 'true');
});

test('Space pins a game, and takes the pin back', async ({ page }) => {
  await page.goto('/');
  const pin = page.getByRole('switch', { name: /^Pinned/ }).first();
  for (const isOn of [true, false]) {
    await pin.focus();
    await page.keyboard.press('Space');
    await expect(pin).toBeChecked({ checked: isOn });
  }
});

test('Escape closes what a basketball player has done', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /^Harry Quillsby/ }).click();
  const total = page.getByRole('heading', { name: 'Total' });
  await expect(total).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(total).toHaveCount(0);
});
