import { Currencies } from '@/constants/currencies';
import type { LineupRewardRecord } from '@/records/results';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { render, shownTexts } from '@/testing/render';
import { AllRewards } from './AllRewards';
import { DivisionProgress, type DivisionProgressProps } from './DivisionProgress';
import { EthReward, type EthRewardProps } from './EthReward';

const won: LineupRewardRecord = {
  cards: [{ scarcity: 'limited', tier: 0 }],
  eth: 0.5,
  fiat: { eur: 1200, usd: 1300, gbp: 990 },
  hasReward: true,
  boxRewards: [
    { quality: 'PREMIUM', count: 1 },
    { quality: 'LITE', count: 3 },
  ],
};
const nothing = { ...won, cards: [], eth: 0, hasReward: false, boxRewards: undefined };

test.each<[string, Currencies, LineupRewardRecord, string[]]>([
  ['all that it wins', Currencies.eth, won, ['Star', '0.5', '20', 'x4']],
  ['its money in the main currency', Currencies.gbp, won, ['Star', '£990', '20', 'x4']],
  ['that it wins nothing', Currencies.eth, nothing, ['No reward', '20']],
  ['money that no card comes with', Currencies.eth, { ...nothing, eth: 0.1 }, ['0.1', '20']],
  ['nothing where the boxes are known to be none', Currencies.eth, { ...nothing, boxRewards: [] }, ['20']],
])('a lineup shows %s', (_, mainCurrency, reward, texts) => {
  const store = createStore();
  store.dispatch(setUser({ mainCurrency }));
  render(<AllRewards reward={reward} coinsReward={20} />, store);
  expect(shownTexts()).toEqual(texts);
});

test.each<[EthRewardProps, mainCurrency: Currencies, text: string, textWithoutRates: string]>([
  [{ eth: 0.05 }, Currencies.eth, '0.05', '0.05'],
  [{ eth: 0.05, fiat: { eur: 120 } }, Currencies.eur, '€120', '€120'],
  [{ eth: 0.05, fiat: { eur: 0 } }, Currencies.eur, '€125', '0.05'],
  [{ eth: 0.05 }, Currencies.gbp, '0.05', '0.05'],
  [{ eth: 0, fiat: {} }, Currencies.eur, '', ''],
  [{ eth: '0' }, Currencies.eth, '', ''],
])('money of %j shows in %s as "%s", or without rates as "%s"', (money, mainCurrency, ...expected) => {
  const store = createStore();
  store.dispatch(setUser({ mainCurrency }));
  const texts = [{ eth: 1, eur: 2500 }, null].map((rates) => {
    store.dispatch(setPriceInfo(rates));
    const { unmount } = render(<EthReward {...money} />, store);
    const text = shownTexts().join();
    unmount();
    return text;
  });
  expect(texts).toEqual(expected);
});

test.each<[DivisionProgressProps['competition'], string[]]>([
  [{ cardsPlayed: 3, cardsLeft: 1, cardsLive: 2 }, ['83% complete', '1 card remaining', '2 live']],
  [{ cardsPlayed: 10 }, ['Leaderboard complete', '10 total cards', '0 live']],
  [{ cardsLive: 1 }, ['100% complete', '0 cards remaining', '1 live']],
  [{}, ['0% complete', '0 cards remaining', '0 live']],
  [{ cardsLeft: 12_345 }, ['0% complete', '12K cards remaining', '0 live']],
  [null, []],
])('%j', (competition, texts) => {
  render(<DivisionProgress competition={competition} />);
  expect(shownTexts()).toEqual(texts);
});
