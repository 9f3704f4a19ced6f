import { POST_FILTERED_AUCTIONS_ENDPOINT, POST_FILTERED_OFFERS_ENDPOINT } from '../src/api/endpoints';
import { expect, test } from './app';
import { openRoute } from './openRoute';

test.use({ as: 'marie', expectedErrors: /500|Asked to fail/ });

interface Listing {
  auction: { AuctionId: string };
  offer: { OfferId: string };
  card: { TokenId: string };
  player: { DisplayName: string };
}

test('a card, an auction and an offer open and close, also after a failure', async ({ page, api }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Market' })).toBeVisible();
  const first = async (list: 'auctions' | 'offers', endpoint: string) => {
    const authorization = `Bearer ${await page.evaluate(() => sessionStorage.getItem('accessToken'))}`;
    const body = JSON.stringify({ sport: 'vl_football' });
    const answer = await fetch(`${api.url}apiv2/${endpoint}`, { method: 'POST', headers: { authorization }, body });
    return ((await answer.json()) as Record<typeof list, Listing[]>)[list][0]!;
  };
  const auction = await first('auctions', POST_FILTERED_AUCTIONS_ENDPOINT);
  const offer = await first('offers', `${POST_FILTERED_OFFERS_ENDPOINT}?sort=endingAt,asc`);
  api.fault('GET_AUCTION_DETAILS_ENDPOINT', '500');

  for (const [params, { player }, title] of [
    [{ auctionId: auction.auction.AuctionId }, auction, 'Auction bids'],
    [{ offerId: offer.offer.OfferId }, offer, 'Offer details'],
    [{ cardId: offer.card.TokenId }, offer, 'Transaction history'],
  ] as const) {
    await openRoute(page, 'Card', params);
    if ('auctionId' in params) await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByRole('heading', { name: player.DisplayName })).toBeVisible();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('heading', { name: title })).toBeHidden();
  }
});
