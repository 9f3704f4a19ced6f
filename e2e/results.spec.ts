import { expect, test } from './app';
import { prepareLeaving } from './leaveApp';

// A sign-in is renewed after some hours.
test.use({ as: 'marie', expectedErrors: /401/ });

test('from a basketball lineup to a game, to its tournament’s ranking, and to a rival’s lineups', async ({ page }) => {
  const back = page.getByRole('button', { name: 'Back' }).last();
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('tab', { name: 'Lineups' }).click();
  // The second of two quick taps opens none of the lineups that the first one brought.
  await page.getByText('Champion Limited').first().dblclick();
  const tile = page.getByRole('button', { name: /^Champion Rare/ });

  await tile.click();
  await page.getByRole('link', { name: /Final/ }).last().click();
  await expect(page.getByText('Play by play')).toBeVisible();
  await back.click();

  await tile.click();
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
  test(`whoever comes back to ${tab}, scrolled down, finds the next gameweek’s at their top`, async ({ page, api }) => {
    const sleep = await prepareLeaving(page, api);
    const sport = page.getByRole('button', { name: 'Sport' });
    await page.goto('/');
    await sport.click();
    await page.getByRole('radio', { name: 'Basketball' }).click();
    await page.getByRole('tab', { name: tab }).click();
    await page
      .getByText(/ pts$|total points/)
      .first()
      .hover();
    await page.mouse.wheel(0, 400);
    await expect(sport).not.toBeInViewport();
    await sleep(45);
    await expect(page.getByText(/^GW 121/)).toBeVisible();
    await expect(sport).toBeInViewport({ ratio: 1 });
  });

test('a shared picture has the typefaces of the app', async ({ page }) => {
  await page.goto('/');
  // It is drawn from a copy of the page. Without them the texts run into one another.
  const count = await page.evaluate(() => {
    const copy = document.body.appendChild(document.createElement('iframe')).contentDocument!;
    copy.head.innerHTML = document.head.innerHTML;
    return copy.fonts.size;
  });
  expect(count).toBeGreaterThan(0);
});
