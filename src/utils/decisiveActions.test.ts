import { FootballPositions } from '@/constants/positions';
import { getDecisiveActions } from './decisiveActions';
import { getScoreByPosition } from './footballStats';

const { Goalkeeper, Defender, Forward } = FootballPositions;

test.each([
  [{ Goals: 2, AdjustedGoalAssist: 1, RedCard: 1 }, Forward, 'Assist Goal Goal RedCard'],
  [{ PenaltySaves: 1, PenaltySave: 1, LastManTackle: 1 }, Goalkeeper, 'SaveOnTheLine PenaltySave PenaltySave'],
  [{ CleanSheet: 1 }, Goalkeeper, 'CleanSheet'],
  [{ CleanSheet: 1, Goals: 0 }, Defender, ''],
])('%j as %s', (stats, position, icons) => {
  expect(getDecisiveActions(stats, position).join(' ')).toBe(icons);
});

test('a score is that of the position, and 0 where there is none', () => {
  const stats = { VX5ScoreFW: '54.2', VX5ScoreGK: 'n/a' };
  expect(['Forward', 'Goalkeeper', 'Defender', 'Coach'].map((position) => getScoreByPosition(position, stats))).toEqual(
    [54.2, 0, 0, 0],
  );
  expect(getScoreByPosition('Forward')).toBe(0);
});
