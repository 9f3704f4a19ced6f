import { CardSeasonTypes } from '@/constants/cards';
import { ALL_SEASONS_DEFAULT_VALUE } from '@/constants/filters';
import type { Locales } from '@/constants/locales';
import { ALL_LEAGUES, getLeagues } from './leagueOptions';
import { optionOf } from './optionOf';
import { translate, write } from './translate';

// The one line under a filter's title that sums up what is chosen. What counts as "all" differs from filter to filter.

interface Item {
  name: string;
  value: string;
}

const join = (items: readonly { name: string }[]) => items.map(({ name }) => name).join(', ');

/** The chosen items in the order of their list. A set, because a manager may select more than a thousand clubs. */
const joinChosen = (items: readonly Item[], selected: readonly string[]) => {
  const chosen = new Set(selected);
  return join(items.filter(({ value }) => chosen.has(value)));
};

export const getSelectedGameweekLabel = (
  gameweeks: readonly { GwNumber: number; DisplayName: string }[],
  selected: string,
): string =>
  gameweeks.find(({ GwNumber }) => String(GwNumber) === selected)?.DisplayName ?? write('filters.noGWFilter');

const areAllLeagues = (selected: readonly string[], count: number) =>
  !selected.length || selected.length === count || (selected.length === 1 && selected[0] === ALL_LEAGUES);

export const getSelectedLeaguesLabel = (selected: readonly string[]): string => {
  const leagues = getLeagues();
  if (areAllLeagues(selected, leagues.length)) return write('leagues.all');
  return joinChosen(leagues, selected);
};

/** Some filters hold a league by its slug, others by its name. */
export const getSelectedLeaguesLabelFromStore = (
  leagues: readonly { slug: string; name: string }[] | null | undefined,
  selected: readonly string[],
): string => {
  const known = leagues ?? [];
  if (areAllLeagues(selected, known.length)) return write('leagues.all');
  return join(known.filter(({ slug, name }) => selected.includes(slug) || selected.includes(name)));
};

/** The chosen seasons in the order of choosing; one that no item names is shown as it is. */
export const getSelectedSeasonsLabel = (selected: readonly string[], items: readonly Item[]): string => {
  const [first] = selected;
  if (first === undefined || first === ALL_SEASONS_DEFAULT_VALUE || first === 'all') return write('filters.allSeasons');
  return selected.map((season) => items.find(({ value }) => value === season)?.name ?? season).join(', ');
};

export const getSeasonLabel = (season: string): string =>
  getSelectedSeasonsLabel(
    [season],
    [
      optionOf(CardSeasonTypes.InSeason, 'card.seasonType.inSeason'),
      optionOf(CardSeasonTypes.Classic, 'card.seasonType.classic'),
    ],
  );

export const getSelectedTeamsLabel = (selected: readonly string[], teams: readonly Item[]): string => {
  if (!selected.length || selected.length === teams.length || selected[0] === 'all') return write('filters.allTeams');
  return joinChosen(teams, selected);
};

export const getSelectedWatchlistsLabel = (watchlists: readonly { name: string }[]): string =>
  watchlists.length ? join(watchlists) : write('filters.noWatchlistSelected');

/** For the heads of filter sheets; nothing where nobody knows how many there are. */
export const getResultsLabel = (count: number | undefined, locale?: Locales): string =>
  count === undefined ? '' : translate('filters.results', { count }, locale);
