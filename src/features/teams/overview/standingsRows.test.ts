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
])('of %i teams, the one at place %i is shown among %j', (count, place, shown) => {
  const table = Array.from({ length: count }, (_, i) => ({ team: { TeamId: `${i + 1}` } }) as StandingsEntryRecord);
  expect(getTeamsForStandings(`${place}`, table).map(({ team }) => Number(team.TeamId))).toEqual(shown);
});
