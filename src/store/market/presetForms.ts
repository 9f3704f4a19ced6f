import { MAX_AGE_SELECTABLE, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { FootballPositions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { FiltersPresetRecord, MarketFiltersRecord, PriceRange, ScoreFilterRecord } from '@/records/market';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/filters/defaults';
import { getMaxAgeRange } from '@/utils/filters';
import { isOneOf } from '@/utils/isLike';
import { safelyConvertToNumber } from '@/utils/prices';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';

// The server takes filters in one form and lists them in another.

const toNumbers = (range: PriceRange) => range.map(safelyConvertToNumber);
const toScoreFields = (name: string, filter: ScoreFilterRecord) => ({
  [name]: filter.enabled ?? false,
  [`${name}_filters`]: JSON.stringify(filter),
});

/** Those of football that both lists have. */
type PresetFilters = Omit<
  MarketFiltersRecord,
  `${'baseball' | 'basketball'}${'PlayingStatus' | 'Positions' | 'Teams'}` | 'competitionsEligible'
>;

/** What saves filters under a name. */
export const getSavePresetBody = (filters: PresetFilters, name: string) => {
  // By filter, with the fields that hold it for the server: one that is forgotten does not compile.
  const fields: Record<keyof PresetFilters, object> = {
    ageRange: { age_range: getMaxAgeRange(filters.ageRange) },
    averagePriceFilter: { avg: filters.averagePriceFilter },
    averagePriceRange: { avg_range: toNumbers(filters.averagePriceRange) },
    currentPriceFilter: { current_price: filters.currentPriceFilter },
    currentPriceRange: { current_price_range: toNumbers(filters.currentPriceRange) },
    floorPriceFilter: { bmp: filters.floorPriceFilter },
    floorPriceRange: { bmp_range: toNumbers(filters.floorPriceRange) },
    footballPlayingStatus: { player_status: filters.footballPlayingStatus[0] },
    footballPositions: { positions: filters.footballPositions },
    footballTeams: { clubs: filters.footballTeams },
    gameweekFilterValue: {}, // a preset outlives its gameweek
    leagues: { leagues: filters.leagues },
    localCurrency: { currency: filters.localCurrency },
    scarcities: { scarcities: filters.scarcities },
    scoreFiltersL5: toScoreFields('vx5', filters.scoreFiltersL5),
    scoreFiltersL15: toScoreFields('vx15', filters.scoreFiltersL15),
    scoreFiltersL40: toScoreFields('vx40', filters.scoreFiltersL40),
    sport: {}, // always football
    u23Only: { u23: filters.u23Only },
    underAverage: { under_avg: filters.underAverage },
    underMp: { under_bmp: filters.underMp },
    watchlists: { watchlists: filters.watchlists },
  };
  return Object.assign({ name }, ...Object.values(fields)) as object;
};

/** Filters as a preset holds them. What it has no room for is as usual. */
export const getHeldFilters = (filters: MarketFiltersRecord): MarketFiltersRecord => ({
  ...filters,
  competitionsEligible: [],
  footballPlayingStatus: filters.footballPlayingStatus.filter(isOneOf(PlayingStatusOptions)),
  footballPositions: filters.footballPositions.filter(isOneOf(FootballPositions)),
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  ...('seasons' in filters && { seasons: [] }),
});

/** The names of the flags that are on. */
const chosenOf = <Name extends keyof FiltersPresetRecord>(preset: FiltersPresetRecord, values: Record<Name, string>) =>
  (Object.keys(values) as Name[]).flatMap((name) => (preset[name] ? values[name] : []));
const splitSlugs = (text = 'all') => (text && text !== 'all' ? text.split(', ') : []);
const isNumber = (value: unknown): value is number => Number.isFinite(value);

/** Filters for either list. What a preset lacks is as usual. */
export const getFiltersFromPreset = (preset: FiltersPresetRecord): PresetFilters => {
  const localCurrency = preset.currency || DEFAULT_AUCTIONS_FILTERS.localCurrency;
  const usualPrices = getDefaultPrices(localCurrency);
  const toRange = (name: 'avg' | 'bmp' | 'current_price'): PriceRange => {
    const [min, max] = [preset[`${name}_min`], preset[`${name}_max`]];
    // An upper bound that was left empty is kept as 0.
    return [isNumber(min) ? String(min) : usualPrices[0], isNumber(max) ? String(max || '') : usualPrices[1]];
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
  };
};
