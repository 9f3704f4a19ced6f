import { FootballLiveCommentaryType, GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballGameEventRecord } from '@/records/liveGames';
import { selectAwayTeamBarMomentum, selectHomeTeamBarMomentum } from '@/store/liveGames/momentumSelectors';
import { getFootballGameMomentum } from '@/store/liveGames/operationTypes';
import { createStore } from '@/store/store';
import { getCommentaryIcons, getCommentaryTitleKey } from './commentary';
import { getEventPlayers } from './eventPlayers';
import { getAwayTeamShare } from './teamStats';

const { G, OG, PG, Y2C } = GameEventTypes;
const scorer = { scorer_id: 's', scorer_name: 'Scorer' };
const substitution = { player_on_id: 'on', player_on_name: 'On', player_off_id: 'off', player_off_name: 'Off' };
test.each<[string, Partial<FootballGameEventRecord>, string]>([
  ['a penalty with an assist', { ...scorer, type: PG, assistant_id: 'a' }, 'Goal+PenaltyWon Assist'],
  ['an own goal', { ...scorer, type: OG }, 'OwnGoal'],
  ['a second booking of a scorer', { ...scorer, type: Y2C, player_id: 'p' }, 'DoubleYellowCard'],
  ['a substitution due to an injury', { ...substitution, reason: GameEventReasons.Injury }, 'SubIn SubsWithInjury'],
  ['a substitution', substitution, 'SubIn SubOff'],
  ['an event without players', { type: G }, ''],
])('returns the icons for %s', (_, event, icons) => {
  const players = getEventPlayers({ time: 1, period: 1, ...event });
  expect(players.map(({ icon, secondIcon }) => [icon, secondIcon].filter(Boolean).join('+')).join(' ')).toBe(icons);
});

test.each([
  [0, 0, false, 0.5],
  [0, 5, false, 1],
  [5, 0, false, 0],
  [55, 45, true, 0.45],
  [80, 60, false, 60 / 140],
  [undefined, undefined, false, 0.5],
])("with values of %s and %s (percentages: %s), the away team's share is %d", (home, away, isPercentage, awayShare) => {
  expect(getAwayTeamShare(home, away, isPercentage)).toBe(awayShare);
});

test('has a title for every known type of commentary, but not for unknown types', () => {
  const typesWithoutTitle = Object.values(FootballLiveCommentaryType).filter((type) => !getCommentaryTitleKey(type));
  expect(typesWithoutTitle).toEqual([]);
  expect(getCommentaryTitleKey('attendance')).toBeUndefined();
  expect(getCommentaryIcons('goal', true)).toEqual(['Goal', 'Assist']);
});

test('leaves space for added time in the momentum bars and shows a short bar for negative scores', () => {
  const store = createStore();
  const bars = [
    { startMin: 40, score: 0.3 },
    { startMin: 45, score: -3, isOvertime: true },
    { startMin: 45, score: 2 },
    { startMin: 90, score: 0 },
  ];
  const teams = { h: { bars }, a: { bars } };
  store.dispatch(getFootballGameMomentum.fulfilled({ gameId: 'g', teams }, { arg: 'g', requestId: '' }));
  const formatBars = (momentumBars: typeof bars) => momentumBars.map(({ startMin, score }) => `${startMin}: ${score}`);
  expect(formatBars(selectHomeTeamBarMomentum(store.getState(), 'g', 'h'))).toEqual([
    '40: 0.3',
    '45: 0.5',
    '50: 2',
    '95: 0',
  ]);
  expect(formatBars(selectAwayTeamBarMomentum(store.getState(), 'g', 'a'))).toEqual([
    '40: -0.3',
    '45: -0.5',
    '50: -2',
    '95: 0',
  ]);
  expect(selectHomeTeamBarMomentum(store.getState(), 'g', 'unknown')).toEqual([]);
});
