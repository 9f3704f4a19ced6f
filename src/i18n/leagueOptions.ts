import type { SelectAllItem } from './listItems';
import { translate, write } from './translate';

/** Stands for every league in filters. */
export const ALL_LEAGUES = 'all';

const byName = (value: string, name = value) => ({ name, value });

/** The leagues of filters that send a league by its name in the outside game, whatever the server lists. */
export const getLeagues = () => [
  byName('Global All-Star'),
  byName('Champion Europe'),
  byName('Challenger Europe'),
  byName('Champion America'),
  byName('Champion Asia'),
  byName('Second Division Europe'),
  byName('French League 1', 'Ligue 1'),
  byName('Bundesliga'),
  byName('Serie A'),
  byName('LaLiga Santander'),
  byName('English Premier League', 'Premier League'),
  byName('Eredivisie'),
  byName('Jupiler Pro League'),
  byName('Premiership'),
  byName('Primeira Liga'),
  byName('Austrian Bundesliga', translate('leagues.austrianBundesliga')),
  byName('Super League', translate('leagues.swissSuperLeague')),
  byName('1. HNL'),
  byName('Russian Premier League', translate('leagues.russianLeague')),
  byName('Spor Toto Süper Lig'),
  byName('Superliga'),
  byName('Eliteserien'),
  byName('Major League Soccer'),
  byName('Liga MX'),
  byName('Superliga Argentina de Fútbol'),
  byName('Campeonato Brasileiro Série A'),
  byName('Primera División del Perú'),
  byName('Liga Pro'),
  byName('Primera División de Chile'),
  byName('primera-a', 'Primera A'),
  byName('K League 1'),
  byName('J1 League'),
  byName('Chinese Super League'),
  byName('French League 2', 'Ligue 2'),
  byName('2. Bundesliga'),
  byName('Serie B'),
  byName('LaLiga SmartBank'),
  byName('Football League Championship'),
];

export const getLeaguesWithAll = () => [{ name: translate('leagues.all'), value: ALL_LEAGUES }, ...getLeagues()];

/** The leagues of the server, under the row that selects them all. */
export const getLeaguesForFilterFromStore = <Option extends { name: string }>(
  leagues: readonly Option[] | null | undefined,
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
): (SelectAllItem | Option)[] => [
  {
    type: 'selectAll',
    label: write('leagues.all'),
    onPress,
    selectIsActivated,
    isSectionTitle: false,
  },
  ...(leagues ?? []),
];
