import { expect, test } from './app';
import { createLeaveForHours } from './createLeaveForHours';

// Error 401 is expected, because access tokens expire while the user is away.
test.use({ as: 'marie', expectedErrors: /401/ });

test("opens a game, the leaderboard and a rival's lineups from a basketball lineup", async ({ page }) => {
  const backButton = page.getByRole('button', { name: 'Back' }).last();
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('tab', { name: 'Lineups' }).click();
  // The second tap of a double tap must not open one of the lineups that the first one shows.
  await page.getByText('Champion Limited').first().dblclick();
  const lineupTile = page.getByRole('button', { name: /^Champion Rare/ });

  await lineupTile.click();
  await page.getByRole('link', { name: /Final/ }).last().click();
  await expect(page.getByText('Play by play')).toBeVisible();
  await backButton.click();

  await lineupTile.click();
  await page.getByRole('button', { name: 'More options' }).last().click();
  await page.getByRole('button', { name: 'Leaderboards' }).click();
  await expect(page.getByRole('button', { name: 'Champion Rare' })).toBeVisible();
  await page
    .getByRole('link', { name: /total points/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: /^Lineups : / })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Detailed view' }).last()).toBeVisible();
});

for (const tab of ['Lineups', 'Leaderboards'])
  test(`"${tab}" scrolls to the top when the user returns after the next gameweek has started`, async ({
    page,
    api,
  }) => {
    const leaveForHours = await createLeaveForHours(page, api);
    const sportButton = page.getByRole('button', { name: 'Sport' });
    await page.goto('/');
    await sportButton.click();
    await page.getByRole('radio', { name: 'Basketball' }).click();
    await page.getByRole('tab', { name: tab }).click();
    await page
      .getByText(/ pts$|total points/)
      .first()
      .hover();
    await page.mouse.wheel(0, 400);
    await expect(sportButton).not.toBeInViewport();
    await leaveForHours(45);
    await expect(page.getByText(/^GW 121/)).toBeVisible();
    await expect(sportButton).toBeInViewport({ ratio: 1 });
  });

test("loads the app's fonts for shared images", async ({ page }) => {
  await page.goto('/');
  // A shared image is rendered from a copy of the page. Without the fonts, its texts would overlap.
  const fontCount = await page.evaluate(() => {
    const copy = document.body.appendChild(document.createElement('iframe')).contentDocument!;
    copy.head.innerHTML = document.head.innerHTML;
    return copy.fonts.size;
  });
  expect(fontCount).toBeGreaterThan(0);
});
