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
  ['an auction may begin at nothing', {}, ['€0', 'Auction by vexalo']],
  [
    'an offer without a price is a trade',
    { item_type: TransactionTypes.Offer, sender: { Nickname: 'nina' } },
    ['Trade', 'Direct offer by nina'],
  ],
  [
    'a card of a special edition, bought at once',
    { item_type: TransactionTypes.InstantBuy, eur: 25, card: { ...transaction.card, CardEdition: 'away_kit' } },
    ['€25', 'Instant buy on Vexalo', 'Away kit'],
  ],
])('%s', (_, own, texts) => {
  const store = createStore();
  store.dispatch(openPlayerStatsPage({ id: 'page', info: { player: PLAYER } }));
  store.dispatch(setPlayerMarketCurrency({ id: 'page', marketCurrency: Currencies.eur }));
  const card = (
    <TransactionCard transaction={{ ...transaction, ...own }} playerInfo={{ player: PLAYER }} routeId="page" />
  );
  renderScreen('SelectedPlayer', () => card, { params: { id: 'p1' }, store });
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});

test('the last minute of an auction runs', () => {
  jest.useFakeTimers({ now: Date.parse(transaction.ending_date) - 50_000 });
  renderScreen('SelectedPlayer', () => <TransactionCard transaction={transaction} routeId="page" />, {
    params: { id: 'p1' },
  });
  expect(screen.getByText('50 seconds left')).toBeTruthy();
  act(() => jest.advanceTimersByTime(40_000));
  expect(screen.getByText('10 seconds left')).toBeTruthy();
  jest.useRealTimers();
});
