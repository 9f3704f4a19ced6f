import { FootballLiveCommentaryType, GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballGameEventRecord } from '@/records/liveGames';
import { selectAwayTeamBarMomentum, selectHomeTeamBarMomentum } from '@/store/liveGames/momentumSelectors';
import { getFootballGameMomentum } from '@/store/liveGames/operationTypes';
import { createStore } from '@/store/store';
import { getCommentaryIcons, getCommentaryTitleKey } from './commentary';
import { getEventLines } from './eventLines';
import { getAwayShare } from './teamStats';

const { G, OG, PG, Y2C } = GameEventTypes;
const scorer = { scorer_id: 's', scorer_name: 'Scorer' };
const change = { player_on_id: 'on', player_on_name: 'On', player_off_id: 'off', player_off_name: 'Off' };
test.each<[string, Partial<FootballGameEventRecord>, string]>([
  ['a penalty with an assist', { ...scorer, type: PG, assistant_id: 'a' }, 'Goal+PenaltyWon Assist'],
  ['an own goal', { ...scorer, type: OG }, 'OwnGoal'],
  ['a second booking of a scorer', { ...scorer, type: Y2C, player_id: 'p' }, 'DoubleYellowCard'],
  ['an injury', { ...change, reason: GameEventReasons.Injury }, 'SubIn SubsWithInjury'],
  ['a change', change, 'SubIn SubOff'],
  ['what the app does not know', { type: G }, ''],
])('%s', (_, event, icons) => {
  const lines = getEventLines({ time: 1, period: 1, ...event });
  expect(lines.map(({ icon, secondIcon }) => [icon, secondIcon].filter(Boolean).join('+')).join(' ')).toBe(icons);
});

test.each([
  [0, 0, false, 0.5],
  [0, 5, false, 1],
  [5, 0, false, 0],
  [55, 45, true, 0.45],
  [80, 60, false, 60 / 140],
  [undefined, undefined, false, 0.5],
])('of %s and %s (a percentage: %s) the away team has %d', (home, away, isPercentage, share) => {
  expect(getAwayShare(home, away, isPercentage)).toBe(share);
});

test('every kind of commentary has a title, but for those that the server made up since', () => {
  const untitled = Object.values(FootballLiveCommentaryType).filter((type) => !getCommentaryTitleKey(type));
  expect(untitled).toEqual([]);
  expect(getCommentaryTitleKey('attendance')).toBeUndefined();
  expect(getCommentaryIcons('goal', true)).toEqual(['Goal', 'Assist']);
});

test('the momentum leaves a place for the added time, and shows what happened in bad minutes', () => {
  const store = createStore();
  const bars = [
    { startMin: 40, score: 0.3 },
    { startMin: 45, score: -3, isOvertime: true },
    { startMin: 45, score: 2 },
    { startMin: 90, score: 0 },
  ];
  const teams = { h: { bars }, a: { bars } };
  store.dispatch(getFootballGameMomentum.fulfilled({ gameId: 'g', teams }, { arg: 'g', requestId: '' }));
  const placesOf = (entries: typeof bars) => entries.map(({ startMin, score }) => `${startMin}: ${score}`);
  expect(placesOf(selectHomeTeamBarMomentum(store.getState(), 'g', 'h'))).toEqual([
    '40: 0.3',
    '45: 0.5',
    '50: 2',
    '95: 0',
  ]);
  expect(placesOf(selectAwayTeamBarMomentum(store.getState(), 'g', 'a'))).toEqual([
    '40: -0.3',
    '45: -0.5',
    '50: -2',
    '95: 0',
  ]);
  expect(selectHomeTeamBarMomentum(store.getState(), 'g', 'unknown')).toEqual([]);
});
