import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  GET_AUCTION_DETAILS_ENDPOINT,
  GET_CARD_INFO_ENDPOINT,
  POST_FILTERED_AUCTIONS_ENDPOINT,
  POST_FILTERED_OFFERS_ENDPOINT,
} from '@/api/endpoints';
import { QBApi, getData, RestMethods } from '@/api/QBApi';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { navigationRef } from '@/platform/navigation';
import type { InstantBuyRecord, OfferDetailsRecord, OfferedCardRecord } from '@/records/cards';
import type { AuctionRecord, OfferRecord } from '@/records/market';
import { marketPageApi } from '@/store/cards/marketPageApi';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { initializeUser } from '@/store/user/operations';
import { changeResponse } from '@/testing/changeResponse';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { Card } from './Card';
import { PlayerCollectionCardsModal } from './collection/PlayerCollectionCardsModal';
import { CardsOwnedModal } from './owned/CardsOwnedModal';

const api = testApi();
const fetchMarketData = async <Data extends object>(endpoint: string) =>
  getData(await QBApi<Data>({ endpoint, method: RestMethods.Post, body: { sport: Sports.VexaloFootball } }))!;
const fetchAuction = async () =>
  (await fetchMarketData<{ auctions: AuctionRecord[] }>(`${POST_FILTERED_AUCTIONS_ENDPOINT}?withNextBid=true`))
    .auctions[0]!;
const fetchOffer = async () =>
  (await fetchMarketData<{ offers: OfferRecord[] }>(`${POST_FILTERED_OFFERS_ENDPOINT}?sort=endingAt,asc`)).offers[0]!;

const pressButton = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getCurrentRouteName = () => navigationRef.getCurrentRoute()?.name;

test('shows the auction if the route has several ids, and closes if it has none', async () => {
  const { auction, card, player } = await fetchAuction();
  const params = { offerId: 'x', instantBuyId: 'x', cardId: card.TokenId, auctionId: auction.AuctionId };
  renderScreen('Card', Card, { params });
  await screen.findByText('Auction bids');
  expect(screen.getByRole('heading', { name: player.DisplayName })).toBeTruthy();
  expect(api.requests('GET_CARD_INFO_ENDPOINT')).toEqual([]);
  act(() => navigationRef.dispatch(StackActions.push('Card', { cardId: '' })));
  expect(navigationRef.getCurrentRoute()?.params).toBe(params);
});

test.each([
  ['GET_AUCTION_DETAILS_ENDPOINT', 'Next bid', async () => ({ auctionId: (await fetchAuction()).auction.AuctionId })],
  ['GET_CARD_INFO_ENDPOINT', 'Transaction history', async () => ({ cardId: (await fetchOffer()).card.TokenId })],
  ['GET_OFFER_DETAILS_ENDPOINT', 'Offer details', async () => ({ offerId: (await fetchOffer()).offer.OfferId })],
] as const)('shows an error with a retry button if the response is empty: %s', async (endpoint, title, getParams) => {
  const params = await getParams();
  api.fault(endpoint, 'emptyRecord');
  renderScreen('Card', Card, { params });
  await screen.findByRole('alert');
  pressButton('Retry');
  await screen.findByText(title);
  pressButton('Close');
  expect(getCurrentRouteName()).toBe('BottomTabNavigator');
});

test('shows an error if the response has no card, and ignores empty transfers', async () => {
  const params = { cardId: (await fetchOffer()).card.TokenId };
  changeResponse(GET_CARD_INFO_ENDPOINT, ({ info }) => delete info.card);
  renderScreen('Card', Card, { params });
  await screen.findByRole('alert');
  changeResponse(GET_CARD_INFO_ENDPOINT, ({ moves }) => moves.push({}, null));
  pressButton('Retry');
  await screen.findByText('Transaction history');
  expect(getTexts()).not.toContain('Something went wrong here. The rest of the app keeps working.');
});

test('hides the next bid and refetches the bids when the auction ends', async () => {
  const { auction } = await fetchAuction();
  changeResponse(GET_AUCTION_DETAILS_ENDPOINT, (details) => (details.bids = [{}])); // an empty bid, which is ignored
  renderScreen('Card', Card, { params: { auctionId: auction.AuctionId } });
  await screen.findByText('Next bid');
  const countRequests = () => api.requests('GET_AUCTION_DETAILS_ENDPOINT').length;
  expect(countRequests()).toBe(1);
  jest.setSystemTime(Date.parse(auction.EndingAt) + 1000);
  await waitFor(() => expect(screen.queryByText('Next bid')).toBeNull());
  await waitFor(() => expect(countRequests()).toBe(2));
});

test('shows “Ended” as soon as a public offer ends', async () => {
  const { offer } = await fetchOffer();
  renderScreen('Card', Card, { params: { offerId: offer.OfferId } });
  await screen.findByText(/ left$/);
  jest.setSystemTime(Date.parse(offer.EndingAt) + 1000);
  expect(await screen.findByText('Ended')).toBeTruthy();
});

const prices = { eth: 0.05, eur: 150, usd: 160, gbp: 130 };
const twoDaysAgo = new Date(TEST_NOW - 2 * 86_400_000).toISOString();

test('shows an ended instant buy of a card from a past season', async () => {
  const store = createStore();
  const response: InstantBuyRecord = {
    instantBuy: { ...prices, endDate: twoDaysAgo },
    card: { scarcity: UppercaseScarcities.Rare, season: '0', serialNumber: 7, position: 'SG', power: '1.04' },
    player: { playerId: 'p', name: 'Sam Guard', position: 'SG' },
    adjustedPowerAfterBuy: { power: 1.2, season: '0', xp: 0.04 },
  };
  await store.dispatch(marketPageApi.util.upsertQueryData('getInstantBuyInfo', { instantBuyId: 'b' }, response));
  const playerInfo = { player: { PlayerId: 'p', Sport: Sports.VexaloBasketball } };
  await store.dispatch(playersApi.util.upsertQueryData('getPlayerInfo', { playerId: 'p' }, playerInfo));
  renderScreen('Card', Card, { params: { instantBuyId: 'b' }, store });
  await screen.findByText('XP');
  const texts = getTexts().join(' | ');
  // The card's current power is 4%. After the purchase, it is 20%.
  for (const text of ['Classic | 4%', 'Shooting Guard | 7/1000', 'Price | Ξ\u00A00.0500', 'Power | 20%', 'XP | 4%'])
    expect(texts).toContain(text);
  expect(texts).not.toContain('left');
});

test('shows a trade of four cards for ether', async () => {
  const store = createStore();
  const cards = Array.from({ length: 4 }, (_, index): OfferedCardRecord => {
    const card = { TokenId: `c${index}`, Scarcity: UppercaseScarcities.Limited, PictureUrl: `http://c/${index}.png` };
    return { card, player: { PlayerId: 'p' } };
  });
  const createTradeValues = (eth: number, valuation: number) => {
    const values = { eth, valuation_history: valuation, cards: 0, floor: 0 };
    return { value_eth: values, value_eur: values, value_gbp: values, value_usd: values };
  };
  const response: OfferDetailsRecord = {
    offer: { PublicOffer: false, AcceptationDate: '2026-12-01T10:00:00Z' },
    players_sent: cards,
    players_received: null,
    manager_sending: { Nickname: 'A name of 25 characters !', TeamName: 'Senders' },
    manager_receiving: { Nickname: 'Paul', TeamName: 'Receivers' },
    sent_value: createTradeValues(0, 0.4),
    received_value: createTradeValues(0.3, 0.3),
  };
  await store.dispatch(marketPageApi.util.upsertQueryData('getOfferDetails', { offerId: 'o' }, response));
  renderScreen('Card', Card, { params: { offerId: 'o' }, store });
  await screen.findByText('Senders');
  const texts = getTexts().join(' | ');
  expect(texts).toContain('A name of 25 charac... -> (Paul)');
  expect(texts).toMatch(
    /Senders \| A name .* \| Valuation that day \| Ξ\u00A00.4 \| Receivers \| Paul \| Ether sent \| Ξ\u00A00.3$/,
  );
  pressButton('Close');
  expect(getCurrentRouteName()).toBe('BottomTabNavigator');
});

test('opens another of the user’s own cards right after the first one is closed', async () => {
  await signInAndStoreSession('marie');
  const store = createStore();
  await store.dispatch(initializeUser());
  const playerId = 'p00017';
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId, routeId: 'page' }));
  await store.dispatch(playersApi.endpoints.getCardsOwned.initiate({ playerId, slug: 'marie-orvelin' }));
  renderScreen('CardsOwnedModal', CardsOwnedModal, { params: { routeId: 'page' }, store });
  const [firstCard, secondCard] = await screen.findAllByRole('button', { name: /^Elliot Yarvetch/ });
  fireEvent.press(firstCard!);
  await screen.findByText('Transaction history');
  pressButton('Back');
  fireEvent.press(secondCard!);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(store.getState().cardModal).toMatchObject({
    cardId: store.getState().cardsOwned.entities[playerId]!.cards[1]!.card.TokenId,
    parentModal: 'CardsOwnedModal',
  });
});

test('opens another card of a collection right after an offer is closed', async () => {
  const params = { managerSlug: 'marie-orvelin', teamId: 'arsenal-london', season: '2026', playerId: 'p00017' };
  const [{ card, offer }, { card: otherCard }] = [await fetchOffer(), await fetchAuction()];
  changeResponse('manager/collectionCards', (record) => (record.owned = [{ card, offer }, { card: otherCard }]));
  const store = createStore();
  renderScreen('PlayerCollectionCardsModal', PlayerCollectionCardsModal, { params, store });
  await screen.findByRole('tab', { name: /2/ });
  const [firstCard, secondCard] = screen.getAllByRole('button').slice(-2);
  fireEvent.press(firstCard!);
  await screen.findByText('Offer details');
  pressButton('Back');
  fireEvent.press(secondCard!);
  expect(store.getState().cardModal).toMatchObject({ cardId: otherCard.TokenId, offerId: '' });
});

test('ignores invalid cards in a collection', async () => {
  const params = { managerSlug: 'marie-orvelin', teamId: 'arsenal-london', season: '2026', playerId: 'p00017' };
  const { card } = await fetchOffer();
  changeResponse('manager/collectionCards', (record) => {
    record.owned = [{}, null, { card, cardCollectionMetadata: {} }];
    record.notOwned = [{}];
  });
  renderScreen('PlayerCollectionCardsModal', PlayerCollectionCardsModal, { params });
  expect(await screen.findByRole('tab', { name: /1/ })).toBeTruthy();
});
