import {
  getSeasonLabel,
  getSelectedGameweekLabel,
  getSelectedLeaguesLabel,
  getSelectedLeaguesLabelFromStore,
  getSelectedSeasonsLabel,
  getSelectedTeamsLabel,
  getSelectedWatchlistsLabel,
} from './filterLabels';
import { getLeagues } from './leagueOptions';

const leagues = [
  { slug: 'ligue-1', name: 'Ligue 1' },
  { slug: 'serie-a', name: 'Serie A' },
  { slug: 'laliga', name: 'LaLiga' },
];
const teams = [
  { name: 'Ajax', value: 'ajax' },
  { name: 'Benfica', value: 'benfica' },
  { name: 'Celtic', value: 'celtic' },
];

test.each([
  // Leagues: "all" is ignored if other leagues are selected. Selecting every league counts as all leagues.
  [getSelectedLeaguesLabel(['all']), 'All leagues'],
  [getSelectedLeaguesLabel([]), 'All leagues'],
  [getSelectedLeaguesLabel(getLeagues().map(({ value }) => value)), 'All leagues'],
  [getSelectedLeaguesLabel(['all', 'Serie A']), 'Serie A'],
  [getSelectedLeaguesLabel(['English Premier League', 'French League 1']), 'Ligue 1, Premier League'],
  [getSelectedLeaguesLabelFromStore(leagues, ['laliga', 'Ligue 1']), 'Ligue 1, LaLiga'],
  [getSelectedLeaguesLabelFromStore(undefined, ['all']), 'All leagues'],
  [getSelectedLeaguesLabelFromStore(undefined, ['laliga']), ''],
  // Seasons: "0" as the first value means all seasons. Names are listed in the order of selection.
  [getSelectedSeasonsLabel(['0', '2025'], []), 'All seasons'],
  [getSelectedSeasonsLabel(['CLASSIC', '2025'], [{ name: 'Classic', value: 'CLASSIC' }]), 'Classic, 2025'],
  [getSeasonLabel('IN_SEASON'), 'In-season'],
  [getSeasonLabel(''), ''],
  // Clubs: "all" as the first value means all clubs, and so does selecting every club.
  [getSelectedTeamsLabel(['all', 'ajax'], teams), 'All clubs'],
  [getSelectedTeamsLabel(['celtic', 'benfica', 'ajax'], teams), 'All clubs'],
  [getSelectedTeamsLabel(['celtic', 'ajax'], teams), 'Ajax, Celtic'],
  [getSelectedWatchlistsLabel([]), 'No watchlist selected'],
  [getSelectedGameweekLabel([{ GwNumber: 560, DisplayName: 'Gameweek 59' }], '560'), 'Gameweek 59'],
  [getSelectedGameweekLabel([], ''), 'No gameweek selected'],
])('returns the label "%s"', (label, expected) => {
  expect(label).toBe(expected);
});
