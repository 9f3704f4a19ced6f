import { MAX_AGE_SELECTABLE, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { FootballPositions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { FiltersPresetRecord, MarketFiltersRecord, PriceRange } from '@/records/market';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/filters/defaults';
import { getMaxAgeRange } from '@/utils/filters';
import { safelyConvertToNumber } from '@/utils/prices';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';

// The server takes filters in one form and lists them in another.

const toNumbers = (range: PriceRange) => range.map(safelyConvertToNumber);

/** What saves filters under a name: those of football that both lists have. */
export const getSavePresetBody = (filters: MarketFiltersRecord, name: string) => ({
  age_range: getMaxAgeRange(filters.ageRange),
  avg: filters.averagePriceFilter,
  avg_range: toNumbers(filters.averagePriceRange),
  bmp: filters.floorPriceFilter,
  bmp_range: toNumbers(filters.floorPriceRange),
  clubs: filters.footballTeams,
  currency: filters.localCurrency,
  current_price: filters.currentPriceFilter,
  current_price_range: toNumbers(filters.currentPriceRange),
  leagues: filters.leagues,
  name,
  player_status: filters.footballPlayingStatus[0],
  positions: filters.footballPositions,
  scarcities: filters.scarcities,
  vx15: filters.scoreFiltersL15.enabled ?? false,
  vx15_filters: JSON.stringify(filters.scoreFiltersL15),
  vx5: filters.scoreFiltersL5.enabled ?? false,
  vx5_filters: JSON.stringify(filters.scoreFiltersL5),
  vx40: filters.scoreFiltersL40.enabled ?? false,
  vx40_filters: JSON.stringify(filters.scoreFiltersL40),
  u23: filters.u23Only,
  under_avg: filters.underAverage,
  under_bmp: filters.underMp,
  watchlists: filters.watchlists,
});

/** The names of the flags that are on. */
const chosenOf = <Name extends keyof FiltersPresetRecord>(preset: FiltersPresetRecord, values: Record<Name, string>) =>
  (Object.keys(values) as Name[]).flatMap((name) => (preset[name] ? values[name] : []));
const splitSlugs = (text = 'all') => (text && text !== 'all' ? text.split(', ') : []);
const isNumber = (value: unknown): value is number => Number.isFinite(value);

/** Filters for either list. What a preset lacks is as usual. */
export const getFiltersFromPreset = (preset: FiltersPresetRecord) => {
  const localCurrency = preset.currency || DEFAULT_AUCTIONS_FILTERS.localCurrency;
  const usualPrices = getDefaultPrices(localCurrency);
  const toRange = (name: 'avg' | 'bmp' | 'current_price'): PriceRange => {
    const [min, max] = [preset[`${name}_min`], preset[`${name}_max`]];
    return [isNumber(min) ? String(min) : usualPrices[0], isNumber(max) ? String(max) : usualPrices[1]];
  };
  const [minAge, maxAge] = DEFAULT_AUCTIONS_FILTERS.ageRange;
  return {
    ageRange: [
      isNumber(preset.min_age) ? preset.min_age : minAge,
      isNumber(preset.max_age) ? Math.min(preset.max_age, MAX_AGE_SELECTABLE) : maxAge,
    ],
    averagePriceFilter: preset.avg,
    averagePriceRange: toRange('avg'),
    floorPriceFilter: preset.bmp,
    floorPriceRange: toRange('bmp'),
    currentPriceFilter: preset.current_price,
    currentPriceRange: toRange('current_price'),
    footballPlayingStatus: chosenOf(preset, {
      starter: PlayingStatusOptions.Starter,
      substitute: PlayingStatusOptions.Substitute,
      not_playing: PlayingStatusOptions.NotPlaying,
    }),
    footballPositions: chosenOf(preset, {
      goalkeeper: FootballPositions.Goalkeeper,
      defender: FootballPositions.Defender,
      midfielder: FootballPositions.Midfielder,
      forward: FootballPositions.Forward,
    }),
    footballTeams: splitSlugs(preset.clubs),
    gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    leagues: splitSlugs(preset.leagues),
    localCurrency,
    scarcities: chosenOf(preset, {
      limited: TradableUppercaseScarcities.Limited,
      rare: TradableUppercaseScarcities.Rare,
      super_rare: TradableUppercaseScarcities.SuperRare,
      unique: TradableUppercaseScarcities.Unique,
    }),
    scoreFiltersL5: preset.vx5_filters ?? DEFAULT_SCORE_FILTERS,
    scoreFiltersL15: preset.vx15_filters ?? DEFAULT_SCORE_FILTERS,
    scoreFiltersL40: preset.vx40_filters ?? DEFAULT_SCORE_FILTERS,
    sport: Sports.VexaloFootball,
    u23Only: preset.u23,
    underAverage: preset.under_avg,
    underMp: preset.under_bmp,
    watchlists: preset.watchlists ?? [],
  } satisfies Partial<MarketFiltersRecord>;
};
