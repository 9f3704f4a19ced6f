import type { StandingsEntryRecord } from '@/records/teamPage';
import { getTeamsForStandings } from './standingsRows';

test.each([
  [20, 1, [1, 2, 3, 4, 5]],
  [20, 3, [1, 2, 3, 4, 5]],
  [20, 4, [2, 3, 4, 5, 6]],
  [20, 19, [16, 17, 18, 19, 20]],
  [20, 20, [16, 17, 18, 19, 20]],
  [4, 4, [1, 2, 3, 4]],
  [20, 21, []],
])('with %i teams, the rows around rank %i are %j', (teamCount, rank, displayedRanks) => {
  const standings = Array.from(
    { length: teamCount },
    (_, index) => ({ team: { TeamId: `${index + 1}` } }) as StandingsEntryRecord,
  );
  expect(getTeamsForStandings(`${rank}`, standings).map(({ team }) => Number(team.TeamId))).toEqual(displayedRanks);
});
