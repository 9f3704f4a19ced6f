import { act, screen } from '@testing-library/react-native';
import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import type { LiveMarketTransactionRecord } from '@/records/playerPage';
import { openPlayerStatsPage, setPlayerMarketCurrency } from '@/store/playerPage/playerStatsPageSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { TransactionCard } from './TransactionCard';

const PLAYER = { PlayerId: 'p1', DisplayName: 'Milo Dervane' };
const transaction: LiveMarketTransactionRecord = {
  item_id: 7,
  item_type: TransactionTypes.Auction,
  ending_date: '2026-12-24T12:00:00Z',
  price: 0,
  eur: 0,
  gbp: 0,
  usd: 0,
  card: { TokenId: 't', PlayerId: 'p1', Scarcity: 'LIMITED', SerialNumber: 12, CardEdition: 'classic' },
};

test.each<[string, Partial<LiveMarketTransactionRecord>, string[]]>([
  ['shows a price of 0 for an auction', {}, ['€0', 'Auction by vexalo']],
  [
    'shows an offer without a price as a trade',
    { item_type: TransactionTypes.Offer, sender: { Nickname: 'nina' } },
    ['Trade', 'Direct offer by nina'],
  ],
  [
    'shows the special edition of a card for instant buy',
    { item_type: TransactionTypes.InstantBuy, eur: 25, card: { ...transaction.card, CardEdition: 'away_kit' } },
    ['€25', 'Instant buy on Vexalo', 'Away kit'],
  ],
])('%s', (_, overrides, expectedTexts) => {
  const store = createStore();
  store.dispatch(openPlayerStatsPage({ id: 'page', info: { player: PLAYER } }));
  store.dispatch(setPlayerMarketCurrency({ id: 'page', marketCurrency: Currencies.eur }));
  const card = (
    <TransactionCard transaction={{ ...transaction, ...overrides }} playerInfo={{ player: PLAYER }} routeId="page" />
  );
  renderScreen('SelectedPlayer', () => card, { params: { id: 'p1' }, store });
  for (const text of expectedTexts) expect(screen.getByText(text)).toBeTruthy();
});

test('counts down the last minute of an auction', () => {
  jest.useFakeTimers({ now: Date.parse(transaction.ending_date) - 50_000 });
  renderScreen('SelectedPlayer', () => <TransactionCard transaction={transaction} routeId="page" />, {
    params: { id: 'p1' },
  });
  expect(screen.getByText('50 seconds left')).toBeTruthy();
  act(() => jest.advanceTimersByTime(40_000));
  expect(screen.getByText('10 seconds left')).toBeTruthy();
  jest.useRealTimers();
});
