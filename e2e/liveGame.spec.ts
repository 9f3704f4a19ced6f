import { TEST_NOW } from '../src/testing/testNow';
import { expect, waitForNetworkIdle, test } from './app';

test.use({ as: 'marie', expectedErrors: /500|Simulated failure/ });

test('opens a live game after a failed request, and remembers the selected team', async ({ page, api }) => {
  const openGame = () => page.getByRole('link', { name: /^Live .*ARS/ }).click();
  api.fault('POST_GAME_DETAILS', '500');
  await page.goto('/');
  await openGame();
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByRole('radio', { name: 'EVE' }).click();
  await expect(page.getByRole('button', { name: /Olvinho/ })).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await openGame();
  await expect(page.getByRole('radio', { name: 'EVE' })).toBeChecked();

  await page.getByRole('button', { name: /Olvinho/ }).click();
  await expect(page.getByText('Total goalkeeping')).toBeVisible();
  await page.getByRole('link', { name: /Live/ }).last().click();
  await expect(page.getByText('Total goalkeeping')).toBeHidden();
  await expect(page.getByRole('button', { name: /Olvinho/ })).toBeVisible();
});

test('keeps the scroll position when new commentary arrives, but shows it if the user is at the top', async ({
  page,
  api,
}) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await page.getByRole('link', { name: /^Live .*ARS/ }).click();
  await page.getByRole('tab', { name: 'Commentary' }).click();
  await expect(page.getByText(/^Bruno Guimoura comes on/)).toBeInViewport();
  const advanceGame = async (seconds: number) => {
    api.advance(seconds * 1000);
    await page.clock.runFor(61_000);
    await waitForNetworkIdle(page);
  };

  const visibleText = page.getByText(/^Mason Strovsby comes on/);
  await visibleText.hover();
  await page.mouse.wheel(0, 300);
  await expect.poll(async () => (await visibleText.boundingBox())?.y).toBeLessThan(200);
  const initialBox = await visibleText.boundingBox();
  await advanceGame(60);
  expect(await visibleText.boundingBox()).toEqual(initialBox);

  await page.mouse.wheel(0, -3000);
  await expect(page.getByText('Live commentary')).toBeInViewport();
  await advanceGame(240);
  await expect(page.getByText(/^Rubén Urquurria scores/)).toBeInViewport();
});

test('keeps the scroll position when new plays of a baseball game arrive', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Baseball' }).click();
  await page.getByRole('button', { name: /ARI.*DET/ }).click();
  await page.getByText('Last plays', { exact: true }).click();
  await page.getByRole('switch', { name: 'Scoring plays only' }).click();
  await page.getByRole('button', { name: /Bottom 3rd/ }).click();
  const visibleText = page.getByText('E. Pentherley pops out');
  await visibleText.hover();
  await page.mouse.wheel(0, 300);
  await expect.poll(async () => (await visibleText.boundingBox())?.y).toBeLessThan(400);
  const initialBox = await visibleText.boundingBox();
  api.advance(180_000);
  await expect(page.getByText('Bottom 5', { exact: true }).last()).toBeVisible();
  await waitForNetworkIdle(page);
  expect(await visibleText.boundingBox()).toEqual(initialBox);
});

test('keeps the scroll position when the first plays of a basketball game arrive', async ({ page, api }) => {
  api.advance(602_000); // by then, a game has just begun
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /Q1/ }).click();
  const visibleText = page.getByText('Box score', { exact: true });
  await visibleText.hover();
  await page.mouse.wheel(0, ((await visibleText.boundingBox())?.y ?? 0) - 70);
  await expect.poll(async () => (await visibleText.boundingBox())?.y).toBe(70);
  api.advance(60_000);
  await expect(page.getByText('Play by play (last 10)')).toBeVisible();
  await waitForNetworkIdle(page);
  expect((await visibleText.boundingBox())?.y).toBe(70);
});

test('opens a player on the court by tapping their name, even if other players are close below', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /LAL.*SAS/ }).click();
  await page.getByText('Lestrontel', { exact: true }).click();
  await expect(page.getByText('Antoine Lestrontel')).toBeVisible();
});
