import { Sports } from '@/constants/sports';
import { getTeams } from '@/utils/teams';
import type { SelectAllItem } from './listItems';
import { optionOf } from './optionOf';
import { write } from './translate';

const withAll = (sport: Sports) => [optionOf('all', 'filters.allTeams'), ...getTeams(sport)];

export const getFootballTeamsWithAll = () => withAll(Sports.VexaloFootball);

/** Teams under the row that selects them all. */
export const getTeamsForFilter = <Option extends { name: string }>(
  teams: readonly Option[],
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
): (SelectAllItem | Option)[] => [
  { type: 'selectAll', label: write('teams.all'), onPress, selectIsActivated, isSectionTitle: false },
  ...teams,
];
