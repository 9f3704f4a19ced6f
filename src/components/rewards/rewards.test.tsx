import { Currencies } from '@/constants/currencies';
import type { LineupRewardRecord } from '@/records/results';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { render, getTexts } from '@/testing/render';
import { AllRewards } from './AllRewards';
import { DivisionProgress, type DivisionProgressProps } from './DivisionProgress';
import { EthReward, type EthRewardProps } from './EthReward';

const fullReward: LineupRewardRecord = {
  cards: [{ scarcity: 'limited', tier: 0 }],
  eth: 0.5,
  fiat: { eur: 1200, usd: 1300, gbp: 990 },
  hasReward: true,
  boxRewards: [
    { quality: 'PREMIUM', count: 1 },
    { quality: 'LITE', count: 3 },
  ],
};
const noReward = { ...fullReward, cards: [], eth: 0, hasReward: false, boxRewards: undefined };

test.each<[string, Currencies, LineupRewardRecord, string[]]>([
  ['all rewards of a lineup', Currencies.eth, fullReward, ['Star', '0.5', '20', 'x4']],
  ['money in the main currency', Currencies.gbp, fullReward, ['Star', '£990', '20', 'x4']],
  ['a message and the coins if there are no other rewards', Currencies.eth, noReward, ['No reward', '20']],
  ['money even without cards', Currencies.eth, { ...noReward, eth: 0.1 }, ['0.1', '20']],
  ['only the coins if the list of boxes is empty', Currencies.eth, { ...noReward, boxRewards: [] }, ['20']],
])('shows %s', (_, mainCurrency, reward, texts) => {
  const store = createStore();
  store.dispatch(setUser({ mainCurrency }));
  render(<AllRewards reward={reward} coinsReward={20} />, store);
  expect(getTexts()).toEqual(texts);
});

test.each<[EthRewardProps, mainCurrency: Currencies, text: string, textWithoutRates: string]>([
  [{ eth: 0.05 }, Currencies.eth, '0.05', '0.05'],
  [{ eth: 0.05, fiat: { eur: 120 } }, Currencies.eur, '€120', '€120'],
  [{ eth: 0.05, fiat: { eur: 0 } }, Currencies.eur, '€125', '0.05'],
  [{ eth: 0.05 }, Currencies.gbp, '0.05', '0.05'],
  [{ eth: 0, fiat: {} }, Currencies.eur, '', ''],
  [{ eth: '0' }, Currencies.eth, '', ''],
])('shows %j in %s as "%s", or as "%s" without exchange rates', (rewardProps, mainCurrency, ...expectedTexts) => {
  const store = createStore();
  store.dispatch(setUser({ mainCurrency }));
  const texts = [{ eth: 1, eur: 2500 }, null].map((priceInfo) => {
    store.dispatch(setPriceInfo(priceInfo));
    const { unmount } = render(<EthReward {...rewardProps} />, store);
    const text = getTexts().join();
    unmount();
    return text;
  });
  expect(texts).toEqual(expectedTexts);
});

test.each<[DivisionProgressProps['competition'], string[]]>([
  [{ cardsPlayed: 3, cardsLeft: 1, cardsLive: 2 }, ['83% complete', '1 card remaining', '2 live']],
  [{ cardsPlayed: 10 }, ['Leaderboard complete', '10 total cards', '0 live']],
  [{ cardsLive: 1 }, ['100% complete', '0 cards remaining', '1 live']],
  [{}, ['0% complete', '0 cards remaining', '0 live']],
  [{ cardsLeft: 12_345 }, ['0% complete', '12K cards remaining', '0 live']],
  [null, []],
])('shows the progress of %j', (competition, texts) => {
  render(<DivisionProgress competition={competition} />);
  expect(getTexts()).toEqual(texts);
});
