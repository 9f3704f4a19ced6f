import { POST_FILTERED_OFFERS_ENDPOINT } from '../src/api/endpoints';
import { expect, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie', expectedErrors: /500|Simulated failure/ });

interface Offer {
  offer: { OfferId: string };
  card: { TokenId: string };
  player: { DisplayName: string };
}

test('opens and closes an auction, an offer and a card, even after a failed request', async ({ page, api }) => {
  const closeSheet = async (title: string) => {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('heading', { name: title })).toBeHidden();
  };
  await page.goto('/');
  await page.getByRole('tab', { name: 'Market' }).click();
  api.fault('GET_AUCTION_DETAILS_ENDPOINT', '500');
  await page.getByRole('button', { name: /floor/ }).first().click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await closeSheet('Auction bids');

  const authorization = `Bearer ${await page.evaluate(() => sessionStorage.getItem('accessToken'))}`;
  const response = await fetch(`${api.url}apiv2/${POST_FILTERED_OFFERS_ENDPOINT}?sort=endingAt,asc`, {
    method: 'POST',
    headers: { authorization },
    body: JSON.stringify({ sport: 'vl_football' }),
  });
  const { offer, card, player } = ((await response.json()) as { offers: Offer[] }).offers[0]!;
  await openRoute(page, 'Card', { offerId: offer.OfferId });
  await expect(page.getByRole('heading', { name: player.DisplayName })).toBeVisible();
  await closeSheet('Offer details');
  await openRoute(page, 'Card', { cardId: card.TokenId });
  await closeSheet('Transaction history');
});
