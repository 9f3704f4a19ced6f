import { Sports } from '@/constants/sports';
import type { GameweekRewardsRecord } from '@/records/results';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { render, getTexts } from '@/testing/render';
import { LineupsRewards } from './LineupsRewards';

const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const setTime = (time: string) => jest.useFakeTimers({ now: new Date(`2026-12-11T${time}Z`) });
afterEach(() => jest.useRealTimers());

const renderRewards = (
  lineupsRewards: GameweekRewardsRecord | undefined,
  nbrLineups = 3,
  sport: Sports = Sports.VexaloFootball,
) => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport }));
  render(<LineupsRewards gameweek={gameweek} lineupsRewards={lineupsRewards} nbrLineups={nbrLineups} />, store);
  return getTexts().map((text) => text.replace('\u200B', ''));
};

test.each<[string, GameweekRewardsRecord | undefined, number, string[]]>([
  ['coins but no lineups', { coins_rewards: 500 }, 0, ['No lineups this week!', '500']],
  ['only coins', { coins_rewards: 500 }, 3, ['Better than nothing!', '500']],
  ['boxes without details', { box_rewards: 2 }, 3, ['So far, so good!']],
  ['ETH but no reward level', { eth_rewards: 0.05 }, 3, ['So far, so good!', '0.05']],
  [
    'cards of several tiers',
    {
      limited_rewards: { total_cards: 3, text: '' },
      rewards_level: 'high',
      rewards: [
        {
          lineupId: 'l1',
          eth: 0,
          fiat: { eur: 0, usd: 0, gbp: 0 },
          reward_cards: [0, 2, undefined].map((tier) => ({ scarcity: 'limited', tier })),
          probabilisticBundles: [{}, {}],
        },
      ],
    },
    3,
    ['What a gameweek!', 'x3', 'Star x2', 'T2 x1', 'x2'],
  ],
])('shows the rewards of a gameweek with %s', (_, rewards, nbrLineups, expectedTexts) => {
  setTime('13:00');
  expect(renderRewards(rewards, nbrLineups)).toEqual(expectedTexts);
});

test.each<[Sports, string, string]>([
  [Sports.VexaloFootball, '19:59', 'Waiting for results'],
  [Sports.VexaloFootball, '20:01', 'No luck this time!'],
  [Sports.VexaloBaseball, '19:59', 'Waiting for results'],
  [Sports.VexaloBasketball, '12:29', 'Waiting for results'],
  [Sports.VexaloBasketball, '12:31', 'No luck this time!'],
])('shows the right message for %s at %s if the gameweek started at noon', (sport, time, text) => {
  setTime(time);
  expect(renderRewards(undefined, 3, sport)).toEqual([text]);
});
