import { getBaseballScores } from '@/utils/baseballScores';
import { getPrecisePositionText, getStatusAdditionalData, getStatusIconFromStats } from './inGameStatus';

const football = { YellowCard: 0, OnGameSheet: true, FormationPlace: 0, mins_played: 0 };
const baseball = { AtBats: 0, OnRoster: true };
const basketball = { threePtAtt: 0, minutes: 0, onRoster: true, played: false };

test.each([
  ['a full game without a place in the formation', { ...football, mins_played: 95 }, 'Jersey', 'CB', '95′'],
  ['a starter without minutes', { ...football, FormationPlace: 3 }, 'Jersey', 'CB', ''],
  ['a substitute', { ...football, mins_played: 12 }, 'SwapHoriz', 'CB', '12′'],
  ['on the bench', football, 'Bench', 'CB', ''],
  ['out of the squad', { ...football, OnGameSheet: false }, 'Out', 'OUT', ''],
  ['a baseball starter', { ...baseball, Started: true, Played: true }, 'Jersey', 'CB', '0 PA'],
  ['a baseball game that nobody says was missed', baseball, 'Bench', 'CB', ''],
  ['a baseball game missed', { ...baseball, Played: false }, 'Bench', 'DNP', ''],
  ['a basketball game', { ...basketball, minutes: 32, played: true }, 'SwapHoriz', 'CB', '32′'],
  ['a basketball game missed', basketball, 'Bench', 'DNP', ''],
  ['nothing known', undefined, 'Out', 'DNP', ''],
])('%s', (_, stats, icon, position, more) => {
  expect(getStatusIconFromStats(stats).icon).toBe(icon);
  expect(getPrecisePositionText(stats, 'Centre Defender')).toBe(position);
  expect(getStatusAdditionalData(stats)).toBe(more);
});

test('what a pitcher gained and lost stands beside the score of the server', () => {
  const stats = { EliminatedBatters: 18, Strikeout: 7, Win: 1, HitAllowed: 5, EarnedRun: 2, WalkAllowed: 1, Score: 25 };
  expect(getBaseballScores(stats)).toEqual({ negative: -7.5, positive: 37, score: 25 });
});
