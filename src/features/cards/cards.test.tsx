import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  GET_AUCTION_DETAILS_ENDPOINT,
  GET_CARD_INFO_ENDPOINT,
  POST_FILTERED_AUCTIONS_ENDPOINT,
  POST_FILTERED_OFFERS_ENDPOINT,
} from '@/api/endpoints';
import { QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { navigationRef } from '@/platform/navigation';
import type { InstantBuyRecord, OfferDetailsRecord, OfferedCardRecord } from '@/records/cards';
import type { AuctionRecord, OfferRecord } from '@/records/market';
import { marketPageApi } from '@/store/cards/marketPageApi';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { initializeUser } from '@/store/user/operations';
import { changeAnswer } from '@/testing/changeAnswer';
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { storeSignIn } from '@/testing/storeSignIn';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { Card } from './Card';
import { PlayerCollectionCardsModal } from './collection/PlayerCollectionCardsModal';
import { CardsOwnedModal } from './owned/CardsOwnedModal';

const api = testApi();
const ask = async <Answer extends object>(endpoint: string) =>
  recordOf(await QBApi<Answer>({ endpoint, method: RestMethods.Post, body: { sport: Sports.VexaloFootball } }))!;
const getAuction = async () =>
  (await ask<{ auctions: AuctionRecord[] }>(`${POST_FILTERED_AUCTIONS_ENDPOINT}?withNextBid=true`)).auctions[0]!;
const getOffer = async () =>
  (await ask<{ offers: OfferRecord[] }>(`${POST_FILTERED_OFFERS_ENDPOINT}?sort=endingAt,asc`)).offers[0]!;

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const routeOnShow = () => navigationRef.getCurrentRoute()?.name;

test('the first id decides what opens, and without any nothing lies over the app', async () => {
  const { auction, card, player } = await getAuction();
  const params = { offerId: 'x', instantBuyId: 'x', cardId: card.TokenId, auctionId: auction.AuctionId };
  renderScreen('Card', Card, { params });
  await screen.findByText('Auction bids');
  expect(screen.getByRole('heading', { name: player.DisplayName })).toBeTruthy();
  expect(api.requests('GET_CARD_INFO_ENDPOINT')).toEqual([]);
  act(() => navigationRef.dispatch(StackActions.push('Card', { cardId: '' })));
  expect(navigationRef.getCurrentRoute()?.params).toBe(params);
});

test.each([
  ['GET_AUCTION_DETAILS_ENDPOINT', 'Next bid', async () => ({ auctionId: (await getAuction()).auction.AuctionId })],
  ['GET_CARD_INFO_ENDPOINT', 'Transaction history', async () => ({ cardId: (await getOffer()).card.TokenId })],
  ['GET_OFFER_DETAILS_ENDPOINT', 'Offer details', async () => ({ offerId: (await getOffer()).offer.OfferId })],
] as const)(
  'an answer without what it is about is told as a failure, and can be asked for again: %s',
  async (endpoint, title, getParams) => {
    const params = await getParams();
    api.fault(endpoint, 'emptyRecord');
    renderScreen('Card', Card, { params });
    await screen.findByRole('alert');
    press('Retry');
    await screen.findByText(title);
    press('Close');
    expect(routeOnShow()).toBe('BottomTabNavigator');
  },
);

test('a card’s sheet needs its card, and passes over a move that says nothing', async () => {
  const params = { cardId: (await getOffer()).card.TokenId };
  changeAnswer(GET_CARD_INFO_ENDPOINT, ({ info }) => delete info.card);
  renderScreen('Card', Card, { params });
  await screen.findByRole('alert');
  changeAnswer(GET_CARD_INFO_ENDPOINT, ({ moves }) => moves.push({}, null));
  press('Retry');
  await screen.findByText('Transaction history');
  expect(shownTexts()).not.toContain('Something went wrong here. The rest of the app keeps working.');
});

test('an auction that ends while one looks takes no more bids, and shows the last ones', async () => {
  const { auction } = await getAuction();
  changeAnswer(GET_AUCTION_DETAILS_ENDPOINT, (details) => (details.bids = [{}])); // which says nothing
  renderScreen('Card', Card, { params: { auctionId: auction.AuctionId } });
  await screen.findByText('Next bid');
  const asked = () => api.requests('GET_AUCTION_DETAILS_ENDPOINT').length;
  expect(asked()).toBe(1);
  jest.setSystemTime(Date.parse(auction.EndingAt) + 1000);
  await waitFor(() => expect(screen.queryByText('Next bid')).toBeNull());
  await waitFor(() => expect(asked()).toBe(2));
});

test('a public offer that ends while one looks says so', async () => {
  const { offer } = await getOffer();
  renderScreen('Card', Card, { params: { offerId: offer.OfferId } });
  await screen.findByText(/ left$/);
  jest.setSystemTime(Date.parse(offer.EndingAt) + 1000);
  expect(await screen.findByText('Ended')).toBeTruthy();
});

const price = { eth: 0.05, eur: 150, usd: 160, gbp: 130 };
const twoDaysAgo = new Date(TEST_NOW - 2 * 86_400_000).toISOString();

test('an instant buy of a past season that has ended', async () => {
  const store = createStore();
  const answer: InstantBuyRecord = {
    instantBuy: { ...price, endDate: twoDaysAgo },
    card: { scarcity: UppercaseScarcities.Rare, season: '0', serialNumber: 7, position: 'SG', power: '1.04' },
    player: { playerId: 'p', name: 'Sam Guard', position: 'SG' },
    adjustedPowerAfterBuy: { power: 1.2, season: '0', xp: 0.04 },
  };
  await store.dispatch(marketPageApi.util.upsertQueryData('getInstantBuyInfo', { instantBuyId: 'b' }, answer));
  const known = { player: { PlayerId: 'p', Sport: Sports.VexaloBasketball } };
  await store.dispatch(playersApi.util.upsertQueryData('getPlayerInfo', { playerId: 'p' }, known));
  renderScreen('Card', Card, { params: { instantBuyId: 'b' }, store });
  await screen.findByText('XP');
  const texts = shownTexts().join(' | ');
  // Its own power, then the power after the purchase.
  for (const text of ['Classic | 4%', 'Shooting Guard | 7/1000', 'Price | Ξ\u00A00.0500', 'Power | 20%', 'XP | 4%'])
    expect(texts).toContain(text);
  expect(texts).not.toContain('left');
});

test('a trade of four cards against money', async () => {
  const store = createStore();
  const cards = Array.from({ length: 4 }, (_, index): OfferedCardRecord => {
    const card = { TokenId: `c${index}`, Scarcity: UppercaseScarcities.Limited, PictureUrl: `http://c/${index}.png` };
    return { card, player: { PlayerId: 'p' } };
  });
  const value = (eth: number, worth: number) => {
    const side = { eth, valuation_history: worth, cards: 0, floor: 0 };
    return { value_eth: side, value_eur: side, value_gbp: side, value_usd: side };
  };
  const answer: OfferDetailsRecord = {
    offer: { PublicOffer: false, AcceptationDate: '2026-12-01T10:00:00Z' },
    players_sent: cards,
    players_received: null,
    manager_sending: { Nickname: 'A name of 25 characters !', TeamName: 'Senders' },
    manager_receiving: { Nickname: 'Paul', TeamName: 'Receivers' },
    sent_value: value(0, 0.4),
    received_value: value(0.3, 0.3),
  };
  await store.dispatch(marketPageApi.util.upsertQueryData('getOfferDetails', { offerId: 'o' }, answer));
  renderScreen('Card', Card, { params: { offerId: 'o' }, store });
  await screen.findByText('Senders');
  const texts = shownTexts().join(' | ');
  expect(texts).toContain('A name of 25 charac... -> (Paul)');
  expect(texts).toMatch(
    /Senders \| A name .* \| Valuation that day \| Ξ\u00A00.4 \| Receivers \| Paul \| Ether sent \| Ξ\u00A00.3$/,
  );
  press('Close');
  expect(routeOnShow()).toBe('BottomTabNavigator');
});

test('of the own cards another one can be opened right after the first', async () => {
  await storeSignIn('marie');
  const store = createStore();
  await store.dispatch(initializeUser());
  const playerId = 'p00017';
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId, routeId: 'page' }));
  await store.dispatch(playersApi.endpoints.getCardsOwned.initiate({ playerId, slug: 'marie-orvelin' }));
  renderScreen('CardsOwnedModal', CardsOwnedModal, { params: { routeId: 'page' }, store });
  const [first, second] = await screen.findAllByRole('button', { name: /^Elliot Yarvetch/ });
  fireEvent.press(first!);
  await screen.findByText('Transaction history');
  press('Back');
  fireEvent.press(second!);
  await act(() => new Promise((done) => setTimeout(done, 400)));
  expect(store.getState().cardModal).toMatchObject({
    cardId: store.getState().cardsOwned.entities[playerId]!.cards[1]!.card.TokenId,
    parentModal: 'CardsOwnedModal',
  });
});

test('of a player’s cards in a collection one can be opened right after one that is for sale', async () => {
  const params = { managerSlug: 'marie-orvelin', teamId: 'arsenal-london', season: '2026', playerId: 'p00017' };
  const [{ card, offer }, { card: other }] = [await getOffer(), await getAuction()];
  changeAnswer('manager/collectionCards', (record) => (record.owned = [{ card, offer }, { card: other }]));
  const store = createStore();
  renderScreen('PlayerCollectionCardsModal', PlayerCollectionCardsModal, { params, store });
  await screen.findByRole('tab', { name: /2/ });
  const [first, second] = screen.getAllByRole('button').slice(-2);
  fireEvent.press(first!);
  await screen.findByText('Offer details');
  press('Back');
  fireEvent.press(second!);
  expect(store.getState().cardModal).toMatchObject({ cardId: other.TokenId, offerId: '' });
});

test('of a player’s cards in a collection one that is not told costs only itself', async () => {
  const params = { managerSlug: 'marie-orvelin', teamId: 'arsenal-london', season: '2026', playerId: 'p00017' };
  const { card } = await getOffer();
  changeAnswer('manager/collectionCards', (record) => {
    record.owned = [{}, null, { card, cardCollectionMetadata: {} }];
    record.notOwned = [{}];
  });
  renderScreen('PlayerCollectionCardsModal', PlayerCollectionCardsModal, { params });
  expect(await screen.findByRole('tab', { name: /1/ })).toBeTruthy();
});
