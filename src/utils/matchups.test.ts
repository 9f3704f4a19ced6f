import { LineupBuilderPlayerPositions as Positions } from '@/constants/positions';
import { getMatchupChance } from './matchups';

const gameOdds = { home: 45, draw: 30, away: 25 };
const playerOdds = {
  gameId: '',
  gameweekId: '',
  home_goals500: { home: 1.1, away: 10 },
  away_goals500: { home: 1.25, away: 4 },
  home_goals2500: { home: 2, away: 1.6 },
  away_goals2500: { home: 5, away: 1.2 },
};

test.each([
  [Positions.Goalkeeper, true, 'cleanSheet', 25],
  [Positions.Defender, false, 'cleanSheet', 10],
  [Positions.Forward, true, 'threeGoals', 50],
  [Positions.Forward, false, 'threeGoals', 20],
  [Positions.Midfielder, true, 'win', 45],
  [undefined, false, 'win', 25],
])('returns the chance that matters for position %s, at home: %s', (positionSelected, isNextGameHome, of, chance) => {
  expect(getMatchupChance({ gameOdds, playerOdds, isNextGameHome, positionSelected })).toEqual({ of, chance });
});

test('returns no chance if the chance of a win is missing', () => {
  const matchup = { playerOdds, isNextGameHome: true, positionSelected: Positions.Goalkeeper };
  expect(getMatchupChance(matchup).chance).toBeUndefined();
  expect(getMatchupChance({ ...matchup, gameOdds: { ...gameOdds, home: 0 } }).chance).toBeUndefined();
});
