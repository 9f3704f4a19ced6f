import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { GameStatus } from '@/constants/games';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { AmericanLineup } from '@/records/results';
import { selectLineupToShare } from '@/store/gameweeks/gameweekCenterSelectors';
import { newBasketballPlayEventReceived } from '@/store/liveGames/operationTypes';
import { fetchBaseballLineupsResults, getBasketballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { buildGameweek } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { BaseballFullLineup } from './BaseballFullLineup';
import { BasketballFullLineup } from './BasketballFullLineup';

const gameweek = buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z');
const meta = { arg: undefined, requestId: '' };
const { closed, inProgress, maintenance, scheduled } = GameStatus;
const player = { PlayerId: 'p', DisplayName: 'Gil', Position: 'C' };
const createGameRecord = (GameId: string, Status: GameStatus) => ({ GameId, Status, GameTime: '2026-12-12T19:30:00' });

const renderLineup = (
  lineupsOperation: typeof getBasketballLineupsResults,
  Lineup: ComponentType<FullLineupProps>,
  lineupFields: object,
) => {
  const store = createStore();
  const lineup = { lineup: { lineupId: 'l', rank: 4, score: 50 }, ...lineupFields } as AmericanLineup;
  store.dispatch(setUser({ vexaloSlug: 'marie' }));
  store.dispatch(lineupsOperation.fulfilled({ lineups: { lineups: [lineup] }, gameweek, managerSlug: 'marie' }, meta));
  const Screen = () => (
    <Lineup
      lineupId="l"
      managerSlug="marie"
      lineupIdToShareSelector={selectLineupToShare}
      resetShareLineupTriggered={() => {}}
    />
  );
  renderScreen('Lineups', Screen, { store });
  return store;
};

const createBasketballGame = (gameId: string, score: number, status: GameStatus = closed): BasketballStatsRecord => ({
  gameId,
  score,
  minutes: status === scheduled ? 0 : 30,
  played: true,
  game: { ...createGameRecord(gameId, status), HomeScore: score, AwayScore: 90 },
});
const renderBasketballLineup = (games?: BasketballStatsRecord[]) =>
  renderLineup(getBasketballLineupsResults, BasketballFullLineup, {
    cards: [{ player, lineupPlayer: { power: 1.1 }, games }],
  });

test.each<[string, BasketballStatsRecord[] | undefined, string]>([
  ['no game', undefined, '0 | - | No game'],
  ['a game that has not started', [createBasketballGame('a', 0, scheduled)], '0/1 | SAT 12 | 12/12\n19:30'],
  [
    'three games',
    [createBasketballGame('a', 10), createBasketballGame('b', 30), createBasketballGame('c', 20)],
    '33 | 11 | 33 | 22 | 30 | - | 90 | Final',
  ],
  [
    'four games, the best of which has no circle',
    [
      createBasketballGame('a', 10),
      createBasketballGame('b', 20),
      createBasketballGame('c', 20),
      createBasketballGame('d', 40),
    ],
    '44 | 11 | 22 | +2 | 40 | - | 90 | Final',
  ],
  [
    'a live game that is not the best one',
    [createBasketballGame('a', 50), createBasketballGame('b', 5, inProgress)],
    '55 | 55 | 6 | 5 | - | 90',
  ],
])('shows a basketball card with %s', (_, games, expectedTexts) => {
  renderBasketballLineup(games);
  expect(getTexts().join(' | ')).toBe(`4th | 50 pts | ${expectedTexts}`);
});

test('marks a player as on court during a live game until they go to the bench', () => {
  const store = renderBasketballLineup([createBasketballGame('a', 50), createBasketballGame('b', 5, inProgress)]);
  const receivePlay = (playerId: string) => {
    const playEvent = { sequence: 1, clock: '4:12', quarter: 3 };
    const payload = { gameId: 'b', gameStatus: inProgress, play: playEvent, homeOnCourt: [{ playerId }] };
    act(() => void store.dispatch(newBasketballPlayEventReceived(payload)));
  };
  expect(screen.queryByText('🏀')).toBeNull();
  receivePlay('p');
  expect(screen.getByText('🏀')).toBeTruthy();
  expect(getTexts().join(' | ')).toContain("4:12' | Q3");
  receivePlay('q');
  expect(screen.queryByText('🏀')).toBeNull();
});

const createBaseballGame = (
  GameId: string,
  scores: Partial<BaseballStatsRecord>,
  status: GameStatus,
): BaseballStatsRecord => ({
  GameId,
  ...scores,
  game: { ...createGameRecord(GameId, status), LiveDetails: { half: 'B', inning: 7 } },
});
const scores = { BattingScore: 4, PitchingScore: 10, Score: 14 };

test.each<[string, string, GameStatus, string]>([
  ['the total pitching score of a pitcher', 'SP', closed, '2/2 | 22 |'],
  ['the total batting score of a hitter', 'OF', closed, '2/2 | 9 |'],
  ['the total score of any other player', 'C', inProgress, '2/2 | 31 | Bottom 7'],
  ['no score while the first game is under maintenance', 'SP', maintenance, '2/2 | ! |'],
])('shows %s on a baseball card', (_, position, status, expectedTexts) => {
  const games = [createBaseballGame('a', scores, status), createBaseballGame('b', scores, closed)];
  renderLineup(fetchBaseballLineupsResults, BaseballFullLineup, {
    cards: [{ player, lineupPlayer: { power: 1.1, position }, games }],
    currentReward: {
      scoreToNext: 12.5,
      nextScarcity: 'RARE',
      nextTier: 2,
      nextEth: 0.1,
      eth: 0,
      tier: 0,
      scarcity: '',
    },
  });
  expect(getTexts().join(' | ')).toContain(expectedTexts);
  expect(getTexts().join(' | ')).toContain('12.5 PTS TO TIER 2 RARE');
});
