import { useT } from '@/hooks/useT';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppSelector, type RootState } from '@/store/store';
import type { FilterListName } from './useFilterLists';

/**
 * For each list, the translation key of its title, the selector that summarizes the selected options, and the name of
 * its filter.
 */
const FILTER_LIST_SETTINGS = {
  competitions: ['filters.eligibleCompetitions', 'competitionsLabel', 'competitionsEligible'],
  gameweeks: ['filters.playsGW', 'gameweekLabel', 'gameweekFilterValue'],
  leagues: ['filters.league', 'leaguesLabel', 'leagues'],
  seasons: ['filters.seasons', 'seasonsLabel', 'seasons'],
  teams: ['filters.teams', 'teamsLabel', 'teams'],
  watchlists: ['filters.inWatchlist', 'watchlistsLabel', 'watchlists'],
} as const satisfies Record<FilterListName, readonly string[]>;

interface FilterRowProps<Name> {
  list: Pick<ListFilters, 'select'>;
  /** One of the lists from `useFilterLists`. */
  name: Name;
  open: (name: Name) => void;
  /** Replaces the default summary of the selected options. */
  label?: (state: RootState) => string;
}

/** Opens a list of options and shows which of them are selected. Hidden for sports that don't have the filter. */
export const FilterRow = <Name extends FilterListName>({
  list: { select },
  name,
  open,
  label,
}: FilterRowProps<Name>) => {
  const t = useT();
  const [titleKey, labelSelectorName, filterName] = FILTER_LIST_SETTINGS[name];
  if (!useAppSelector(select.isShown(filterName))) return null;
  return (
    <SubModalButton
      title={t(titleKey)}
      subtitleSelector={label ?? select[labelSelectorName]}
      onPress={() => open(name)}
    />
  );
};
