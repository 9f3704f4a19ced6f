import type { SelectAllItem } from './listItems';
import { translate, t } from './translate';

/** Filter value that selects all leagues. */
export const ALL_LEAGUES = 'all';

const createLeagueOption = (value: string, name = value) => ({ name, value });

/** Returns a fixed list of leagues, for filters that identify leagues by their names on Vexalo. */
export const getLeagues = () => [
  createLeagueOption('Global All-Star'),
  createLeagueOption('Champion Europe'),
  createLeagueOption('Challenger Europe'),
  createLeagueOption('Champion America'),
  createLeagueOption('Champion Asia'),
  createLeagueOption('Second Division Europe'),
  createLeagueOption('French League 1', 'Ligue 1'),
  createLeagueOption('Bundesliga'),
  createLeagueOption('Serie A'),
  createLeagueOption('LaLiga Santander'),
  createLeagueOption('English Premier League', 'Premier League'),
  createLeagueOption('Eredivisie'),
  createLeagueOption('Jupiler Pro League'),
  createLeagueOption('Premiership'),
  createLeagueOption('Primeira Liga'),
  createLeagueOption('Austrian Bundesliga', translate('leagues.austrianBundesliga')),
  createLeagueOption('Super League', translate('leagues.swissSuperLeague')),
  createLeagueOption('1. HNL'),
  createLeagueOption('Russian Premier League', translate('leagues.russianLeague')),
  createLeagueOption('Spor Toto Süper Lig'),
  createLeagueOption('Superliga'),
  createLeagueOption('Eliteserien'),
  createLeagueOption('Major League Soccer'),
  createLeagueOption('Liga MX'),
  createLeagueOption('Superliga Argentina de Fútbol'),
  createLeagueOption('Campeonato Brasileiro Série A'),
  createLeagueOption('Primera División del Perú'),
  createLeagueOption('Liga Pro'),
  createLeagueOption('Primera División de Chile'),
  createLeagueOption('primera-a', 'Primera A'),
  createLeagueOption('K League 1'),
  createLeagueOption('J1 League'),
  createLeagueOption('Chinese Super League'),
  createLeagueOption('French League 2', 'Ligue 2'),
  createLeagueOption('2. Bundesliga'),
  createLeagueOption('Serie B'),
  createLeagueOption('LaLiga SmartBank'),
  createLeagueOption('Football League Championship'),
];

export const getLeaguesWithAll = () => [{ name: translate('leagues.all'), value: ALL_LEAGUES }, ...getLeagues()];

/** Returns the leagues from the server, preceded by an item that selects all of them. */
export const getLeaguesForFilterFromStore = <Option extends { name: string }>(
  leagues: readonly Option[] | null | undefined,
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
): (SelectAllItem | Option)[] => [
  {
    type: 'selectAll',
    label: t('leagues.all'),
    onPress,
    selectIsActivated,
    isSectionTitle: false,
  },
  ...(leagues ?? []),
];
