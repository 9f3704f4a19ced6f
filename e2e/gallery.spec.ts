import { expect, test } from './app';

test.use({ as: 'marie', expectedErrors: /500|Simulated failure/ });

test('filters the gallery and changes the number of cards per row', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click({ delay: 600 }); // a slow tap
  await page.getByRole('button', { name: 'Gallery management' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('radio', { name: 'Baseball' }).click();
  await page.getByRole('checkbox', { name: 'Unique' }).click();
  await expect(page.getByText('2 results')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('radio', { name: 'Grid' }).click();
  const slider = page.getByRole('slider', { name: 'Cards by line' });
  await slider.hover();
  await page.mouse.down();
  await page.mouse.move(80, 537, { steps: 10 });
  await page.mouse.up();
  await expect(slider).toHaveAttribute('aria-valuenow', '1');

  // Leaving this tab closes the screens that were opened in it.
  await page.getByRole('tab', { name: 'Market' }).click();
  await page.getByRole('tab', { name: 'My club' }).click();
  await expect(page.getByRole('heading', { name: 'Quick access' })).toBeVisible();
});

test('shows the roster price of a selected day, and resets the day and currency when reopened', async ({ page }) => {
  const openRoster = async () => {
    await page.getByRole('button', { name: 'Gallery management' }).click();
    await page.getByRole('tab', { name: 'Roster price' }).click();
    await expect(page.getByText('7 days').first()).toBeVisible();
  };
  const getPriceOfUniqueCards = (label: RegExp) => page.getByRole('img', { name: label });
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await openRoster();
  const currentPrice = (await getPriceOfUniqueCards(/^Unique: Ξ/).getAttribute('aria-label')) ?? '';
  const legendBox = (await getPriceOfUniqueCards(/^Unique: Ξ/).boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.click(legendBox.x - 150, legendBox.y - 200);
  await expect(getPriceOfUniqueCards(/^Unique: Ξ/)).not.toHaveAccessibleName(currentPrice);
  await page.getByRole('radio', { name: '€' }).click();
  await expect(getPriceOfUniqueCards(/^Unique: €/)).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await openRoster();
  await expect(getPriceOfUniqueCards(/^Unique: Ξ/)).toHaveAccessibleName(currentPrice);
});

test("never shows the previous sport's lineups in the hall of fame", async ({ page, api }) => {
  const footballLineups = page.getByText(/^Global/);
  const basketballLineups = page.getByText(/^Champion/);
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await expect(footballLineups.first()).toBeVisible();
  api.fault('GET_MANAGER_INFO_BEST_LINEUPS', '500');
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(footballLineups).toHaveCount(0);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(basketballLineups.first()).toBeVisible();
});

test('opens a direct offer in the transactions, and one of its cards', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Accounting' }).click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('radio', { name: 'Direct offers' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  api.fault('GET_OFFER_DETAILS_ENDPOINT', '500', { times: 1 });
  await page.getByRole('button', { name: 'Direct offer' }).first().click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Difference today')).toBeVisible();
  await page.getByRole('button', { name: / / }).last().click();
  await expect(page.getByRole('heading', { name: 'Transaction history' })).toBeVisible();
});

test('accepts a typed start date in the transaction filters', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Accounting' }).click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('radio', { name: 'Range' }).click();
  await page.getByRole('button', { name: '12/05/2026', exact: true }).click();
  await page.locator('input[type=date]').pressSequentially('01022026');
  await page.keyboard.press('Escape'); // closes only the calendar, not the filters below it
  await expect(page.getByRole('button', { name: '01/02/2026', exact: true })).toBeVisible();
});

test('shows the stats of the selected sport, and none if they fail to load', async ({ page, api }) => {
  const cards = page.getByRole('img', { name: /limited$/ });
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Accounting' }).click();
  await expect(cards.first()).toBeVisible();
  api.fault('GET_MANAGER_STATS_ENDPOINT', '500', { times: 1 });
  await page.getByRole('radio', { name: 'Baseball' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(cards).toHaveCount(0);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Financial summary')).toBeVisible();
});

test('filters won cards by scarcity, and finds a card by its player', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Gaming statistics' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('checkbox', { name: 'Super rare' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText(/ALL STAR SUPER RARE/).first()).toBeAttached();
  await expect(page.getByText(/ALL STAR LIMITED/)).toHaveCount(0);
  await page.getByRole('tab', { name: 'Cards utility' }).click();
  await page.getByRole('searchbox').fill('derverand');
  await page
    .getByRole('button', { name: /Derverand/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Transaction history' })).toBeVisible();
});

test('opens the cards on sale for a player who is missing from a collection, twice in a row', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'My collections' }).click();
  await page.getByRole('button', { name: 'Chelsea Limited 2026' }).click();
  await page.getByRole('tab', { name: 'All cards' }).click();
  for (const ordinal of ['first', 'second']) {
    await test.step(`the ${ordinal} time`, async () => {
      await page
        .getByRole('button')
        .filter({ hasText: /· On sale/ })
        .first()
        .click();
      await expect(page.getByRole('tab', { name: /On sale/, selected: true })).toBeVisible();
      await expect(page.getByText('Effect on your collection').first()).toBeVisible();
      await page.getByRole('button', { name: 'Close' }).click();
    });
  }
});

test.describe('in French', () => {
  test.use({ as: 'noah' });

  test('shows the value of the won cards at full size', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Mon club' }).click();
    await page.getByRole('button', { name: 'Statistiques de jeu' }).click();
    const cardValue = page.getByText(/£ conservées$/).locator('xpath=preceding-sibling::*');
    await expect(cardValue).toHaveCSS('font-size', '20px');
  });
});

test("shows a card's whole bonus on a small phone", async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Gallery management' }).click();
  const cardInfo = page.getByText('Goalkeeper - Substitute').first();
  await expect(cardInfo).toHaveText(/%$/);
  await expect.poll(() => cardInfo.evaluate((element) => element.scrollWidth - element.clientWidth)).toBe(0);
});
