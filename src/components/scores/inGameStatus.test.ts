import { getBaseballScores } from '@/utils/baseballScores';
import { getPrecisePositionText, getStatusAdditionalData, getStatusIconFromStats } from './inGameStatus';

const footballStats = { YellowCard: 0, OnGameSheet: true, FormationPlace: 0, mins_played: 0 };
const baseballStats = { AtBats: 0, OnRoster: true };
const basketballStats = { threePtAtt: 0, minutes: 0, onRoster: true, played: false };

test.each([
  ['a full game without a formation place', { ...footballStats, mins_played: 95 }, 'Jersey', 'CB', '95′'],
  ['a starter without minutes', { ...footballStats, FormationPlace: 3 }, 'Jersey', 'CB', ''],
  ['a substitute', { ...footballStats, mins_played: 12 }, 'SwapHoriz', 'CB', '12′'],
  ['a player on the bench', footballStats, 'Bench', 'CB', ''],
  ['a player outside of the squad', { ...footballStats, OnGameSheet: false }, 'Out', 'OUT', ''],
  ['a baseball starter', { ...baseballStats, Started: true, Played: true }, 'Jersey', 'CB', '0 PA'],
  ['a baseball player without the `Played` field', baseballStats, 'Bench', 'CB', ''],
  ['a baseball player who did not play', { ...baseballStats, Played: false }, 'Bench', 'DNP', ''],
  ['a basketball substitute', { ...basketballStats, minutes: 32, played: true }, 'SwapHoriz', 'CB', '32′'],
  ['a basketball player who did not play', basketballStats, 'Bench', 'DNP', ''],
  ['missing statistics', undefined, 'Out', 'DNP', ''],
])('returns the icon, position and playing time for %s', (_, stats, icon, position, playingTime) => {
  expect(getStatusIconFromStats(stats).icon).toBe(icon);
  expect(getPrecisePositionText(stats, 'Centre Defender')).toBe(position);
  expect(getStatusAdditionalData(stats)).toBe(playingTime);
});

test('calculates a pitcher’s negative and positive points, but uses the score from the server', () => {
  const stats = { EliminatedBatters: 18, Strikeout: 7, Win: 1, HitAllowed: 5, EarnedRun: 2, WalkAllowed: 1, Score: 25 };
  expect(getBaseballScores(stats)).toEqual({ negative: -7.5, positive: 37, score: 25 });
});
