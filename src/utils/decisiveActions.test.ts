import { FootballPositions } from '@/constants/positions';
import { getDecisiveActions } from './decisiveActions';
import { getFootballScoresByPosition, getScoreByPosition } from './footballStats';

const { Goalkeeper, Defender, Forward } = FootballPositions;

test.each([
  [{ Goals: 2, AdjustedGoalAssist: 1, RedCard: 1 }, Forward, 'Assist Goal Goal RedCard'],
  [{ PenaltySaves: 1, PenaltySave: 1, LastManTackle: 1 }, Goalkeeper, 'SaveOnTheLine PenaltySave PenaltySave'],
  [{ CleanSheet: 1 }, Goalkeeper, 'CleanSheet'],
  [{ CleanSheet: 1, Goals: 0 }, Defender, ''],
])('returns the icons for %j at position "%s"', (stats, position, icons) => {
  expect(getDecisiveActions(stats, position).join(' ')).toBe(icons);
});

test('returns the score at a position, or 0 if there is none', () => {
  const stats = { VX5ScoreFW: '54.2', VX5ScoreGK: 'n/a' };
  expect(['Forward', 'Goalkeeper', 'Defender', 'Coach'].map((position) => getScoreByPosition(position, stats))).toEqual(
    [54.2, 0, 0, 0],
  );
  expect(getScoreByPosition('Forward')).toBe(0);
});

test.each([
  ['Goalkeeper', [12, 40, 7]],
  ['Defender', [55.5, 0, 0]],
  ['Midfielder', [NaN, 0, 7]],
  ['Forward', [60, 40, 7]],
  ['', [50, 0, 7]],
])(
  'returns the total, decisive and all-around score at position "%s"',
  (position, [vx5Score, decisiveScore, allAroundScore]) => {
    const generalStats = { VX5Score: 50, Level: 40, AllAroundScore: 7, mins_played: 0 };
    const stats = { VX5ScoreGK: '12 pts', NewScoreDF: '55.5', VX5ScoreFW: '60', LevelGK: 0, NewLevelFD: 0, LevelFD: 0 };
    expect(getFootballScoresByPosition(position, { ...generalStats, ...stats, NewAaDF: 0 })).toEqual({
      vx5Score,
      decisiveScore,
      allAroundScore,
    });
  },
);
