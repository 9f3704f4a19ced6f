import { expect, settled, test } from './app';
import { prepareLeaving } from './leaveApp';

test.use({ as: 'marie', expectedErrors: /500|401|Asked to fail/ });

test('the manager fills a lineup, names its captain and saves it', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Add new lineup: Champion Europe Limited' }).click();
  await page.getByRole('button', { name: 'Harbour Youth Division 2' }).click();
  for (const [slot, position] of ['goalkeeper', 'defender', 'midfielder', 'forward', 'extra'].entries()) {
    await expect(page.getByRole('heading', { name: `Select ${position}` })).toBeVisible();
    // The first cards for the extra slot are in the lineup already.
    const free = page.getByRole('button', { name: /vs|GK|DEF|MID|FOR/ }).and(page.locator('[aria-selected=false]'));
    await free
      .filter({ hasText: /\d%/ })
      .nth(slot < 4 ? 0 : 2)
      .click();
  }
  await page.getByRole('button', { name: 'Next' }).click();
  // Whoever thinks better of deleting it can still go back to the cards.
  await page.getByRole('button', { name: 'More options' }).last().click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('heading', { name: 'Select extra' })).toBeVisible();
  await page.getByRole('button', { name: 'Next' }).click();
  const save = page.getByRole('button', { name: 'Save & close' });
  await expect(save).toBeDisabled();
  // The captain is saved at once. What the server refuses is not lost.
  api.fault('POST_CREATE_LINEUP', '500');
  await page
    .getByRole('button', { name: /^Select your captain/ })
    .first()
    .click();
  await expect(page.getByText('Save failed')).toBeVisible();
  await page.getByRole('button', { name: 'Ok, got it' }).click();
  await save.click();
  await expect(page.getByRole('button', { name: 'Champion Europe Limited, 2' })).toBeVisible();
});

test('a basketball lineup is saved on the way to its summary, and is there when the manager goes back', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /^Plan B/ }).click();
  await page.getByRole('button', { name: 'Add a new lineup' }).last().click();
  await page.getByRole('button', { name: /^Contender Limited/ }).click();
  await page.getByRole('button', { name: /\d%/ }).first().click();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText(/^Proj: [\d.]+ points/)).toBeVisible();
  const back = page.getByRole('button', { name: 'Back' });
  await back.click();
  await expect(page.getByRole('button', { name: 'Save & close' })).toBeHidden();
  await back.click();
  await page.getByRole('button', { name: /^Contender Limited/ }).click();
  await expect(page.getByRole('button', { name: 'Edit' })).toBeVisible();
});

for (const [opener, action] of [
  ['Add a new lineup, Default draft', /^Contender Limited/],
  ['More options, Default draft', 'Remove all lineups'],
] as const)
  test(`"${opener}" closes once the next gameweek stands below it`, async ({ page, api }) => {
    const leave = await prepareLeaving(page, api);
    await page.goto('/');
    await page.getByRole('tab', { name: 'LU Builder' }).click();
    await page.getByRole('button', { name: 'Sport' }).click();
    await page.getByRole('radio', { name: 'Basketball' }).click();
    await page.getByRole('button', { name: opener }).click();
    const offered = page.getByRole('button', { name: action });
    await expect(offered).toBeVisible();
    await leave(4);
    await settled(page);
    await expect(offered).toBeVisible();
    await leave(60);
    await expect(page.getByRole('button', { name: 'GW 122 Next' })).toBeVisible();
    await expect(offered).toBeHidden();
  });

test('the second of two quick taps presses nothing that the first one brought, and quick picks count', async ({
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await button('Sport').click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await button(/^Plan B/).click();
  await button('Add a new lineup').last().dblclick();
  await button(/^Contender Limited/).dblclick();

  const candidates = button(/\d%/);
  const picked = button(/^Delete: /);
  await expect(candidates.first()).toBeVisible();
  await expect(picked).toHaveCount(0);
  await candidates.first().dblclick();
  await candidates.nth(2).click();
  await expect(picked).toHaveCount(2);

  // Below both of these buttons lies the tab of the market.
  await button('Next').click();
  await button('Save & close').dblclick();
  await button(/^Contender Limited/)
    .locator('..')
    .getByRole('button', { name: 'More options' })
    .click();
  await button('Delete').click();
  await button('Delete').dblclick();
  await expect(button(/^Contender Limited/)).toHaveCount(0);
  await expect(button(/^Plan B/)).toBeVisible();
});

test('a suggested lineup changes with a discard, and is taken over into the builder', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Add a new lineup' }).click();
  await page.getByRole('button', { name: /Global Cap 240,? Rare/ }).click();
  await page.getByRole('button', { name: 'Suggest' }).click();
  const discards = page.getByRole('button', { name: /^Leave out/ });
  await expect(discards).toHaveCount(5);
  const first = (await discards.first().getAttribute('aria-label')) ?? '';
  await discards.first().click();
  await expect(page.getByRole('button', { name: first })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Discarded players (1)' })).toBeVisible();
  // On a divided screen as well.
  await page.setViewportSize({ width: 390, height: 420 });
  const goOn = page.getByRole('button', { name: 'Continue with this lineup' });
  await expect(goOn).toBeInViewport({ ratio: 1 });
  await goOn.click();
  await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
  await expect(page.getByRole('button', { name: 'Complete' })).toBeDisabled();
});

test('a look at a candidate’s last game leads back to the lineup, also on the narrowest phone', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 693 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Add new lineup: Champion Europe Limited' }).click();
  await page.getByRole('button', { name: 'Harbour Youth Division 2' }).click();
  const stats = page.getByRole('button', { name: 'Stats' }).first();
  const chance = await page.getByText(/% CS$/).first().boundingBox();
  expect(chance!.x + chance!.width).toBeLessThanOrEqual((await stats.boundingBox())!.x);
  await stats.click();
  await page.getByRole('tab', { name: 'Last games' }).click();
  await page
    .getByRole('link', { name: /\d - \d/ })
    .first()
    .click();
  await expect(page.getByRole('tab', { name: 'Commentary' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Select goalkeeper' })).toBeVisible();
});

test('the next lineup is filled while the last one is being saved, and both stand in the draft', async ({
  page,
  api,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /^Plan B/ }).click();
  const fill = async (division: string) => {
    await page.getByRole('button', { name: 'Add a new lineup' }).last().click();
    await page.getByRole('button', { name: division }).click();
    await page.getByRole('button', { name: /\d%/ }).first().click();
    await expect(page.getByRole('button', { name: /^Delete: / })).toBeVisible();
  };
  const back = page.getByRole('button', { name: 'Back' });
  await fill('Contender Limited');
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 5000);
  const saved = page.waitForResponse(/createNBALineup/);
  await page.getByRole('button', { name: 'Next' }).click();
  await back.click();
  await fill('Champion Rare');
  await saved;
  await settled(page);
  // The summary of the first one would lie above the cards of the second.
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 0);
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('heading', { name: 'Champion Rare' })).toBeVisible();
  await page.getByRole('button', { name: 'Save & close' }).click();
  await expect(page.getByRole('button', { name: /^Contender Limited/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Champion Rare/ })).toBeVisible();
});
