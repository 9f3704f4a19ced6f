import { expect, test } from './app';

test.use({ as: 'marie', expectedErrors: /500|Asked to fail/ });

test('the manager goes through his cards and filters them', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click({ delay: 600 }); // by a slow finger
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

  // Another tab ends the visit.
  await page.getByRole('tab', { name: 'Market' }).click();
  await page.getByRole('tab', { name: 'My club' }).click();
  await expect(page.getByRole('heading', { name: 'Quick access' })).toBeVisible();
});

test("the manager looks up what his cards were worth on a day, in a currency of this visit's own", async ({ page }) => {
  const openRoster = async () => {
    await page.getByRole('button', { name: 'Gallery management' }).click();
    await page.getByRole('tab', { name: 'Roster price' }).click();
    await expect(page.getByText('7 days').first()).toBeVisible();
  };
  const unique = (amount: RegExp) => page.getByRole('img', { name: amount });
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await openRoster();
  const now = (await unique(/^Unique: Ξ/).getAttribute('aria-label')) ?? '';
  const legend = (await unique(/^Unique: Ξ/).boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.click(legend.x - 150, legend.y - 200);
  await expect(unique(/^Unique: Ξ/)).not.toHaveAccessibleName(now);
  await page.getByRole('radio', { name: '€' }).click();
  await expect(unique(/^Unique: €/)).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await openRoster();
  await expect(unique(/^Unique: Ξ/)).toHaveAccessibleName(now);
});

test('the hall of fame never shows the lineups of another choice', async ({ page, api }) => {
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

test('the manager opens what they have dealt with another, and a card of it', async ({ page, api }) => {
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

test('transactions are those since the day that was typed', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Accounting' }).click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('radio', { name: 'Range' }).click();
  await page.getByRole('button', { name: '12/05/2026', exact: true }).click();
  await page.locator('input[type=date]').pressSequentially('01022026');
  await page.keyboard.press('Escape'); // closes the calendar alone
  await expect(page.getByRole('button', { name: '01/02/2026', exact: true })).toBeVisible();
});

test("a manager's figures are those of the sport that he has chosen, or none", async ({ page, api }) => {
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

test('the manager finds a card that he has won, and one by its player', async ({ page }) => {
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

test('the manager finds what a missing player of a collection costs, however often he looks', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'My collections' }).click();
  await page.getByRole('button', { name: 'Chelsea Limited 2026' }).click();
  await page.getByRole('tab', { name: 'All cards' }).click();
  for (const look of ['first', 'second']) {
    await test.step(`the ${look} look`, async () => {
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

  test('what the won cards are worth is as large as the figure beside it', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Mon club' }).click();
    await page.getByRole('button', { name: 'Statistiques de jeu' }).click();
    const worth = page.getByText(/£ conservées$/).locator('xpath=preceding-sibling::*');
    await expect(worth).toHaveCSS('font-size', '20px');
  });
});

test('a small phone shows the whole bonus of a card', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'My club' }).click();
  await page.getByRole('button', { name: 'Gallery management' }).click();
  const line = page.getByText('Goalkeeper - Substitute').first();
  await expect(line).toHaveText(/%$/);
  await expect.poll(() => line.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});
