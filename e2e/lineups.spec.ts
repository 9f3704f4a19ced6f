import { expect, waitForNetworkIdle, test } from './app';
import { createLeaveForHours } from './createLeaveForHours';

test.use({ as: 'marie', expectedErrors: /500|401|Simulated failure/ });

test('fills a lineup, selects its captain and saves it', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Add new lineup: Champion Europe Limited' }).click();
  await page.getByRole('button', { name: 'Harbour Youth Division 2' }).click();
  for (const [slot, position] of ['goalkeeper', 'defender', 'midfielder', 'forward', 'extra'].entries()) {
    await expect(page.getByRole('heading', { name: `Select ${position}` })).toBeVisible();
    // Any available card can fill the extra slot, not only the first one.
    const availableCards = page
      .getByRole('button', { name: /vs|GK|DEF|MID|FOR/ })
      .and(page.locator('[aria-selected=false]'));
    await availableCards
      .filter({ hasText: /\d%/ })
      .nth(slot < 4 ? 0 : 2)
      .click();
  }
  await page.getByRole('button', { name: 'Next' }).click();
  // After canceling a deletion, the user can still go back to the cards.
  await page.getByRole('button', { name: 'More options' }).last().click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('heading', { name: 'Select extra' })).toBeVisible();
  await page.getByRole('button', { name: 'Next' }).click();
  const saveButton = page.getByRole('button', { name: 'Save & close' });
  await expect(saveButton).toBeDisabled();
  // Selecting a captain saves the lineup immediately. If saving fails, the selection is kept.
  api.fault('POST_CREATE_LINEUP', '500');
  await page
    .getByRole('button', { name: /^Select your captain/ })
    .first()
    .click();
  await expect(page.getByText('Save failed')).toBeVisible();
  await page.getByRole('button', { name: 'Ok, got it' }).click();
  await saveButton.click();
  await expect(page.getByRole('button', { name: 'Champion Europe Limited, 2' })).toBeVisible();
});

test('saves a basketball lineup before showing its summary, and keeps it after going back', async ({ page }) => {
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
  const backButton = page.getByRole('button', { name: 'Back' });
  await backButton.click();
  await expect(page.getByRole('button', { name: 'Save & close' })).toBeHidden();
  await backButton.click();
  await page.getByRole('button', { name: /^Contender Limited/ }).click();
  await expect(page.getByRole('button', { name: 'Edit' })).toBeVisible();
});

for (const [openerName, menuItemName] of [
  ['Add a new lineup, Default draft', /^Contender Limited/],
  ['More options, Default draft', 'Remove all lineups'],
] as const)
  test(`"${openerName}" closes when the screen below it switches to the next gameweek`, async ({ page, api }) => {
    const leaveForHours = await createLeaveForHours(page, api);
    await page.goto('/');
    await page.getByRole('tab', { name: 'LU Builder' }).click();
    await page.getByRole('button', { name: 'Sport' }).click();
    await page.getByRole('radio', { name: 'Basketball' }).click();
    await page.getByRole('button', { name: openerName }).click();
    const menuItem = page.getByRole('button', { name: menuItemName });
    await expect(menuItem).toBeVisible();
    await leaveForHours(4);
    await waitForNetworkIdle(page);
    await expect(menuItem).toBeVisible();
    await leaveForHours(60);
    await expect(page.getByRole('button', { name: 'GW 122 Next' })).toBeVisible();
    await expect(menuItem).toBeHidden();
  });

test('ignores the second tap of a double tap if the first one has changed the screen, but lets the user pick cards quickly', async ({
  page,
}) => {
  const getButton = (name: string | RegExp) => page.getByRole('button', { name });
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await getButton('Sport').click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await getButton(/^Plan B/).click();
  await getButton('Add a new lineup').last().dblclick();
  await getButton(/^Contender Limited/).dblclick();

  const candidates = getButton(/\d%/);
  const pickedCards = getButton(/^Delete: /);
  await expect(candidates.first()).toBeVisible();
  await expect(pickedCards).toHaveCount(0);
  await candidates.first().dblclick();
  await candidates.nth(2).click();
  await expect(pickedCards).toHaveCount(2);

  // The Market tab appears where the double-clicked buttons were, and must not receive the second click.
  await getButton('Next').click();
  await getButton('Save & close').dblclick();
  await getButton(/^Contender Limited/)
    .locator('..')
    .getByRole('button', { name: 'More options' })
    .click();
  await getButton('Delete').click();
  await getButton('Delete').dblclick();
  await expect(getButton(/^Contender Limited/)).toHaveCount(0);
  await expect(getButton(/^Plan B/)).toBeVisible();
});

test('updates a suggested lineup when a player is discarded, and continues with it in the builder', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Add a new lineup' }).click();
  await page.getByRole('button', { name: /Global Cap 240,? Rare/ }).click();
  await page.getByRole('button', { name: 'Suggest' }).click();
  const discardButtons = page.getByRole('button', { name: /^Leave out/ });
  await expect(discardButtons).toHaveCount(5);
  const firstDiscardLabel = (await discardButtons.first().getAttribute('aria-label')) ?? '';
  await discardButtons.first().click();
  await expect(page.getByRole('button', { name: firstDiscardLabel })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Discarded players (1)' })).toBeVisible();
  // The button must also be visible in a split screen.
  await page.setViewportSize({ width: 390, height: 420 });
  const continueButton = page.getByRole('button', { name: 'Continue with this lineup' });
  await expect(continueButton).toBeInViewport({ ratio: 1 });
  await continueButton.click();
  await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
  await expect(page.getByRole('button', { name: 'Complete' })).toBeDisabled();
});

test("returns to the lineup from a candidate's last game, even on a very narrow phone", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 693 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Add new lineup: Champion Europe Limited' }).click();
  await page.getByRole('button', { name: 'Harbour Youth Division 2' }).click();
  const statsButton = page.getByRole('button', { name: 'Stats' }).first();
  const cleanSheetOdds = await page.getByText(/% CS$/).first().boundingBox();
  expect(cleanSheetOdds!.x + cleanSheetOdds!.width).toBeLessThanOrEqual((await statsButton.boundingBox())!.x);
  await statsButton.click();
  await page.getByRole('tab', { name: 'Last games' }).click();
  await page
    .getByRole('link', { name: /\d - \d/ })
    .first()
    .click();
  await expect(page.getByRole('tab', { name: 'Commentary' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Select goalkeeper' })).toBeVisible();
});

test('fills the next lineup while the previous one is being saved, and keeps both in the draft', async ({
  page,
  api,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'LU Builder' }).click();
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /^Plan B/ }).click();
  const fillLineup = async (division: string) => {
    await page.getByRole('button', { name: 'Add a new lineup' }).last().click();
    await page.getByRole('button', { name: division }).click();
    await page.getByRole('button', { name: /\d%/ }).first().click();
    await expect(page.getByRole('button', { name: /^Delete: / })).toBeVisible();
  };
  const backButton = page.getByRole('button', { name: 'Back' });
  await fillLineup('Contender Limited');
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 5000);
  const saveResponse = page.waitForResponse(/createNBALineup/);
  await page.getByRole('button', { name: 'Next' }).click();
  await backButton.click();
  await fillLineup('Champion Rare');
  await saveResponse;
  await waitForNetworkIdle(page);
  // The summary of the first lineup must not open and cover the cards of the second one.
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 0);
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('heading', { name: 'Champion Rare' })).toBeVisible();
  await page.getByRole('button', { name: 'Save & close' }).click();
  await expect(page.getByRole('button', { name: /^Contender Limited/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Champion Rare/ })).toBeVisible();
});
