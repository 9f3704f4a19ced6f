import { expect, test } from './app';

test.use({ as: 'marie', expectedErrors: /500|Simulated failure/ });

test('filters the pick scores of a gameweek by position and name', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Next gameweek' }).click();
  await page.getByRole('link', { name: /^Pick scores/ }).click();
  const players = page.getByRole('button', { name: / Win / });
  await expect(players.first()).toContainText('FOR');
  // The accessible name includes each value's column title.
  await expect(players.first()).toHaveAccessibleName(/ Pick [A-F]+ Cost \d+ Opp\. \d+ /);

  // Makes all requests fail, because each of the two checkboxes below may send one.
  api.fault('GET_GAMEWEEK_CENTER_PICK_SCORES', '500', { times: 99 });
  await page.getByRole('button', { name: 'FOR', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Goalkeeper' }).click();
  await page.getByRole('checkbox', { name: 'Forward' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  api.fault('GET_GAMEWEEK_CENTER_PICK_SCORES', '500', { times: 0 });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(players.first()).toContainText('GK');

  const bestPick = await players.first().innerText();
  await page.getByRole('button', { name: 'Pick descending order', exact: true }).click();
  await expect(players.first()).not.toHaveText(bestPick);
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('searchbox').fill(bestPick.split('\n')[0]!.toUpperCase());
  await expect(players).toHaveCount(1);
});
