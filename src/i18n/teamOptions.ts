import { Sports } from '@/constants/sports';
import { getTeams } from '@/utils/teams';
import type { SelectAllItem } from './listItems';
import { toOption } from './toOption';
import { t } from './translate';

const withAll = (sport: Sports) => [toOption('all', 'filters.allTeams'), ...getTeams(sport)];

export const getFootballTeamsWithAll = () => withAll(Sports.VexaloFootball);

/** Returns the teams, preceded by an item that selects all of them. */
export const getTeamsForFilter = <Option extends { name: string }>(
  teams: readonly Option[],
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
): (SelectAllItem | Option)[] => [
  { type: 'selectAll', label: t('teams.all'), onPress, selectIsActivated, isSectionTitle: false },
  ...teams,
];
