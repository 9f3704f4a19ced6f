import { useWrite } from '@/hooks/useWrite';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppSelector, type RootState } from '@/store/store';
import type { FilterListName } from './useFilterLists';

/** By list: its title, what sums up the choice, and the filter that holds it. */
const ROWS = {
  competitions: ['filters.eligibleCompetitions', 'competitionsLabel', 'competitionsEligible'],
  gameweeks: ['filters.playsGW', 'gameweekLabel', 'gameweekFilterValue'],
  leagues: ['filters.league', 'leaguesLabel', 'leagues'],
  seasons: ['filters.seasons', 'seasonsLabel', 'seasons'],
  teams: ['filters.teams', 'teamsLabel', 'teams'],
  watchlists: ['filters.inWatchlist', 'watchlistsLabel', 'watchlists'],
} as const satisfies Record<FilterListName, readonly string[]>;

interface FilterRowProps<Name> {
  list: Pick<GameFilters, 'select'>;
  /** Which of the lists that `useFilterLists` gives. */
  name: Name;
  open: (name: Name) => void;
  /** In place of the usual one. */
  label?: (state: RootState) => string;
}

/** Opens a list of a filter sheet, and says what is chosen there. It shows for the sports that have the filter. */
export const FilterRow = <Name extends FilterListName>({
  list: { select },
  name,
  open,
  label,
}: FilterRowProps<Name>) => {
  const write = useWrite();
  const [title, usualLabel, filter] = ROWS[name];
  if (!useAppSelector(select.isShown(filter))) return null;
  return (
    <SubModalButton title={write(title)} subtitleSelector={label ?? select[usualLabel]} onPress={() => open(name)} />
  );
};
