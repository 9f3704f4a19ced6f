import { TEST_NOW } from '../src/testing/testNow';
import { expect, settled, test } from './app';

test.use({ as: 'marie', expectedErrors: /500|Asked to fail/ });

test('a manager opens a game that runs, on a bad line at first, and finds his side again', async ({ page, api }) => {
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

test('new commentary moves nobody who reads further down, and shows to who waits at the top', async ({ page, api }) => {
  await page.clock.install({ time: TEST_NOW });
  await page.goto('/');
  await page.getByRole('link', { name: /^Live .*ARS/ }).click();
  await page.getByRole('tab', { name: 'Commentary' }).click();
  await expect(page.getByText(/^Bruno Guimoura comes on/)).toBeInViewport();
  const playOn = async (seconds: number) => {
    api.advance(seconds * 1000);
    await page.clock.runFor(61_000);
    await settled(page);
  };

  const read = page.getByText(/^Mason Strovsby comes on/);
  await read.hover();
  await page.mouse.wheel(0, 300);
  await expect.poll(async () => (await read.boundingBox())?.y).toBeLessThan(200);
  const place = await read.boundingBox();
  await playOn(60);
  expect(await read.boundingBox()).toEqual(place);

  await page.mouse.wheel(0, -3000);
  await expect(page.getByText('Live commentary')).toBeInViewport();
  await playOn(240);
  await expect(page.getByText(/^Rubén Urquurria scores/)).toBeInViewport();
});

test('new plays of a baseball game move nobody who reads older ones', async ({ page, api }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Baseball' }).click();
  await page.getByRole('button', { name: /ARI.*DET/ }).click();
  await page.getByText('Last plays', { exact: true }).click();
  await page.getByRole('switch', { name: 'Scoring plays only' }).click();
  await page.getByRole('button', { name: /Bottom 3rd/ }).click();
  const read = page.getByText('E. Pentherley pops out');
  await read.hover();
  await page.mouse.wheel(0, 300);
  await expect.poll(async () => (await read.boundingBox())?.y).toBeLessThan(400);
  const place = await read.boundingBox();
  api.advance(180_000);
  await expect(page.getByText('Bottom 5', { exact: true }).last()).toBeVisible();
  await settled(page);
  expect(await read.boundingBox()).toEqual(place);
});

test('the first plays of a basketball game move nobody who reads its box score', async ({ page, api }) => {
  api.advance(602_000); // one has just begun
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /Q1/ }).click();
  const read = page.getByText('Box score', { exact: true });
  await read.hover();
  await page.mouse.wheel(0, ((await read.boundingBox())?.y ?? 0) - 70);
  await expect.poll(async () => (await read.boundingBox())?.y).toBe(70);
  api.advance(60_000);
  await expect(page.getByText('Play by play (last 10)')).toBeVisible();
  await settled(page);
  expect((await read.boundingBox())?.y).toBe(70);
});

test('a player on the court opens by his name too, though others stand close below him', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sport' }).click();
  await page.getByRole('radio', { name: 'Basketball' }).click();
  await page.getByRole('button', { name: /LAL.*SAS/ }).click();
  await page.getByText('Lestrontel', { exact: true }).click();
  await expect(page.getByText('Antoine Lestrontel')).toBeVisible();
});
