import { CardSeasonTypes } from '@/constants/cards';
import { ALL_SEASONS_DEFAULT_VALUE } from '@/constants/filters';
import type { Locales } from '@/constants/locales';
import { ALL_LEAGUES, getLeagues } from './leagueOptions';
import { toOption } from './toOption';
import { translate, t } from './translate';

// Labels that summarize the selected values of a filter. Filters differ in which values mean "all".

interface FilterOption {
  name: string;
  value: string;
}

const joinNames = (options: readonly { name: string }[]) => options.map(({ name }) => name).join(', ');

/**
 * Joins the names of the selected options, in the order of `options`. Uses a set because more than a thousand clubs may
 * be selected.
 */
const joinSelectedNames = (options: readonly FilterOption[], selected: readonly string[]) => {
  const selectedValues = new Set(selected);
  return joinNames(options.filter(({ value }) => selectedValues.has(value)));
};

export const getSelectedGameweekLabel = (
  gameweeks: readonly { GwNumber: number; DisplayName: string }[],
  selected: string,
): string => gameweeks.find(({ GwNumber }) => String(GwNumber) === selected)?.DisplayName ?? t('filters.noGWFilter');

const areAllLeaguesSelected = (selected: readonly string[], count: number) =>
  !selected.length || selected.length === count || (selected.length === 1 && selected[0] === ALL_LEAGUES);

export const getSelectedLeaguesLabel = (selected: readonly string[]): string => {
  const leagues = getLeagues();
  if (areAllLeaguesSelected(selected, leagues.length)) return t('leagues.all');
  return joinSelectedNames(leagues, selected);
};

/**
 * Returns the names of the selected leagues. `selected` can contain slugs and names, because some filters store the
 * slug and others the name.
 */
export const getSelectedLeaguesLabelFromStore = (
  leagues: readonly { slug: string; name: string }[] | null | undefined,
  selected: readonly string[],
): string => {
  const loadedLeagues = leagues ?? [];
  if (areAllLeaguesSelected(selected, loadedLeagues.length)) return t('leagues.all');
  return joinNames(loadedLeagues.filter(({ slug, name }) => selected.includes(slug) || selected.includes(name)));
};

/** Lists the selected seasons in the order of selection. If a season has no option, its value is shown. */
export const getSelectedSeasonsLabel = (selected: readonly string[], options: readonly FilterOption[]): string => {
  const [firstSeason] = selected;
  if (firstSeason === undefined || firstSeason === ALL_SEASONS_DEFAULT_VALUE || firstSeason === 'all')
    return t('filters.allSeasons');
  return selected.map((season) => options.find(({ value }) => value === season)?.name ?? season).join(', ');
};

export const getSeasonLabel = (season: string): string =>
  getSelectedSeasonsLabel(
    [season],
    [
      toOption(CardSeasonTypes.InSeason, 'card.seasonType.inSeason'),
      toOption(CardSeasonTypes.Classic, 'card.seasonType.classic'),
    ],
  );

export const getSelectedTeamsLabel = (selected: readonly string[], teams: readonly FilterOption[]): string => {
  if (!selected.length || selected.length === teams.length || selected[0] === 'all') return t('filters.allTeams');
  return joinSelectedNames(teams, selected);
};

export const getSelectedWatchlistsLabel = (watchlists: readonly { name: string }[]): string =>
  watchlists.length ? joinNames(watchlists) : t('filters.noWatchlistSelected');

/** Returns the number of results for the header of a filter bottom sheet, or an empty string while it is unknown. */
export const getResultCountLabel = (count: number | undefined, locale?: Locales): string =>
  count === undefined ? '' : translate('filters.results', { count }, locale);
