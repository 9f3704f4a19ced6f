import type { BasketballStatsRecord } from '@/records/basketballGames';
import { getTeamStats, getTeamStatRows } from './teamTotals';

const getTotals = (...players: BasketballStatsRecord[]) =>
  getTeamStats(
    players.map((stats, id) => ({ id: String(id), player: { PlayerId: '', DisplayName: '', Position: '' }, stats })),
  );
const getStatRow = (label: string, home: BasketballStatsRecord, away: BasketballStatsRecord) => {
  const row = getTeamStatRows(getTotals(home, {}), getTotals(away)).find((statRow) =>
    statRow.label.endsWith(`.${label}`),
  );
  return [row?.homeValue, row?.awayValue, row?.leadingTeam];
};

test.each([
  ['fgPct', { fgMade: 101, fgAtt: 202 }, { fgMade: 100, fgAtt: 201 }, ['50%', '50%', 'home']],
  ['fgPct', { fgMade: 25, fgAtt: 50 }, { fgMade: 25, fgAtt: 50 }, ['50%', '50%', undefined]],
  ['ftPct', { ftMade: 1, ftAtt: 8 }, { ftMade: 7, ftAtt: 15 }, ['13%', '47%', 'away']],
  ['threePtPct', { threePtMade: 3, threePtAtt: 9 }, {}, ['33%', '-', undefined]],
  ['threePt', { threePtMade: 3, threePtAtt: 9 }, {}, ['3/9', '0/0', 'home']],
  ['tov', { turnovers: 15 }, { turnovers: 12 }, ['15', '12', 'home']],
])('formats %s of %j and %j, and highlights the higher value', (label, home, away, row) =>
  expect(getStatRow(label, home, away)).toEqual(row),
);
