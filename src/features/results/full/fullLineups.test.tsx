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
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { BaseballFullLineup } from './BaseballFullLineup';
import { BasketballFullLineup } from './BasketballFullLineup';

const gameweek = buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z');
const meta = { arg: undefined, requestId: '' };
const { closed, inProgress, maintenance, scheduled } = GameStatus;
const player = { PlayerId: 'p', DisplayName: 'Gil', Position: 'C' };
const row = (GameId: string, Status: GameStatus) => ({ GameId, Status, GameTime: '2026-12-12T19:30:00' });

const show = (type: typeof getBasketballLineupsResults, Lineup: ComponentType<FullLineupProps>, mine: object) => {
  const store = createStore();
  const lineup = { lineup: { lineupId: 'l', rank: 4, score: 50 }, ...mine } as AmericanLineup;
  store.dispatch(setUser({ vexaloSlug: 'marie' }));
  store.dispatch(type.fulfilled({ lineups: { lineups: [lineup] }, gameweek, managerSlug: 'marie' }, meta));
  const Screen = () => (
    <Lineup
      lineupId="l"
      managerSlug="marie"
      lineupToShareSelector={selectLineupToShare}
      resetShareLineupTriggered={() => {}}
    />
  );
  renderScreen('Lineups', Screen, { store });
  return store;
};

const game = (gameId: string, score: number, status: GameStatus = closed): BasketballStatsRecord => ({
  gameId,
  score,
  minutes: status === scheduled ? 0 : 30,
  played: true,
  game: { ...row(gameId, status), HomeScore: score, AwayScore: 90 },
});
const showBasketball = (games?: BasketballStatsRecord[]) =>
  show(getBasketballLineupsResults, BasketballFullLineup, { cards: [{ player, lineupPlayer: { power: 1.1 }, games }] });

test.each<[string, BasketballStatsRecord[] | undefined, string]>([
  ['no game', undefined, '0 | - | No game'],
  ['a week that has not begun', [game('a', 0, scheduled)], '0/1 | SAT 12 | 12/12\n19:30'],
  ['three games', [game('a', 10), game('b', 30), game('c', 20)], '33 | 11 | 33 | 22 | 30 | - | 90 | Final'],
  [
    'four, of which the best has no circle',
    [game('a', 10), game('b', 20), game('c', 20), game('d', 40)],
    '44 | 11 | 22 | +2 | 40 | - | 90 | Final',
  ],
  ['a live game that is not the best one', [game('a', 50), game('b', 5, inProgress)], '55 | 55 | 6 | 5 | - | 90'],
])('a basketball card with %s', (_, games, texts) => {
  showBasketball(games);
  expect(shownTexts().join(' | ')).toBe(`4th | 50 pts | ${texts}`);
});

test('whoever is on court while his game runs is marked, until he goes to the bench', () => {
  const store = showBasketball([game('a', 50), game('b', 5, inProgress)]);
  const play = (playerId: string) => {
    const event = { sequence: 1, clock: '4:12', quarter: 3 };
    const payload = { gameId: 'b', gameStatus: inProgress, play: event, homeOnCourt: [{ playerId }] };
    act(() => void store.dispatch(newBasketballPlayEventReceived(payload)));
  };
  expect(screen.queryByText('🏀')).toBeNull();
  play('p');
  expect(screen.getByText('🏀')).toBeTruthy();
  expect(shownTexts().join(' | ')).toContain("4:12' | Q3");
  play('q');
  expect(screen.queryByText('🏀')).toBeNull();
});

const inning = (GameId: string, scores: Partial<BaseballStatsRecord>, status: GameStatus): BaseballStatsRecord => ({
  GameId,
  ...scores,
  game: { ...row(GameId, status), LiveDetails: { half: 'B', inning: 7 } },
});
const scores = { BattingScore: 4, PitchingScore: 10, Score: 14 };

test.each<[string, string, GameStatus, string]>([
  ['a pitcher’s pitching', 'SP', closed, '2/2 | 22 |'],
  ['a hitter’s batting', 'OF', closed, '2/2 | 9 |'],
  ['everything of anyone else', 'C', inProgress, '2/2 | 31 | Bottom 7'],
  ['nothing while the first game is mended', 'SP', maintenance, '2/2 | ! |'],
])('a baseball card adds up %s', (_, position, status, texts) => {
  const games = [inning('a', scores, status), inning('b', scores, closed)];
  show(fetchBaseballLineupsResults, BaseballFullLineup, {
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
  expect(shownTexts().join(' | ')).toContain(texts);
  expect(shownTexts().join(' | ')).toContain('12.5 PTS TO TIER 2 RARE');
});
