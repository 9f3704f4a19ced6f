import { MAX_AGE_SELECTABLE, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { FootballPositions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { FiltersPresetRecord, MarketFiltersRecord, PriceRange, ScoreFilterRecord } from '@/records/market';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/filters/defaults';
import { getMaxAgeRange } from '@/utils/filters';
import { safelyConvertToNumber } from '@/utils/prices';
import { isOneOf } from '@/utils/typeChecks';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';

// Converts filters to the request format of presets, and presets from responses back to filters. The two formats
// differ.

const toNumericRange = (range: PriceRange) => range.map(safelyConvertToNumber);
const toScoreFilterFields = (name: string, filter: ScoreFilterRecord) => ({
  [name]: filter.enabled ?? false,
  [`${name}_filters`]: JSON.stringify(filter),
});

/** Filters that presets don't save, with their default values. */
const UNSAVED_FILTERS = {
  competitionsEligible: [],
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE, // a preset is used for longer than a gameweek
};
type PresetFilters = Omit<
  MarketFiltersRecord,
  `${'baseball' | 'basketball'}${'PlayingStatus' | 'Positions' | 'Teams'}` | keyof typeof UNSAVED_FILTERS
>;

/** Returns the request body for saving filters as a preset. */
export const getSavePresetBody = (filters: PresetFilters, name: string) => {
  // Maps each filter to its fields in the request. The type ensures that no filter is forgotten.
  const fields: Record<keyof PresetFilters, object> = {
    ageRange: { age_range: getMaxAgeRange(filters.ageRange) },
    averagePriceFilter: { avg: filters.averagePriceFilter },
    averagePriceRange: { avg_range: toNumericRange(filters.averagePriceRange) },
    currentPriceFilter: { current_price: filters.currentPriceFilter },
    currentPriceRange: { current_price_range: toNumericRange(filters.currentPriceRange) },
    floorPriceFilter: { bmp: filters.floorPriceFilter },
    floorPriceRange: { bmp_range: toNumericRange(filters.floorPriceRange) },
    footballPlayingStatus: { player_status: filters.footballPlayingStatus[0] },
    footballPositions: { positions: filters.footballPositions },
    footballTeams: { clubs: filters.footballTeams },
    leagues: { leagues: filters.leagues },
    localCurrency: { currency: filters.localCurrency },
    scarcities: { scarcities: filters.scarcities },
    scoreFiltersL5: toScoreFilterFields('vx5', filters.scoreFiltersL5),
    scoreFiltersL15: toScoreFilterFields('vx15', filters.scoreFiltersL15),
    scoreFiltersL40: toScoreFilterFields('vx40', filters.scoreFiltersL40),
    sport: {}, // presets are always for football
    u23Only: { u23: filters.u23Only },
    underAverage: { under_avg: filters.underAverage },
    underMp: { under_bmp: filters.underMp },
    watchlists: { watchlists: filters.watchlists },
  };
  return Object.assign({ name }, ...Object.values(fields)) as object;
};

/** Resets the football filters that a preset can't store, such as competitions. */
export const toStorableFilters = (filters: MarketFiltersRecord): MarketFiltersRecord => ({
  ...filters,
  ...UNSAVED_FILTERS,
  footballPlayingStatus: filters.footballPlayingStatus.filter(isOneOf(PlayingStatusOptions)),
  footballPositions: filters.footballPositions.filter(isOneOf(FootballPositions)),
  ...('seasons' in filters && { seasons: [] }),
});

/** Returns the filters that a preset contains once it has been saved with these filters. */
export const pickPresetFilters = (filters: MarketFiltersRecord): Partial<MarketFiltersRecord> => {
  const fields = Object.keys(getFiltersFromPreset({} as FiltersPresetRecord)) as (keyof MarketFiltersRecord)[];
  const storableFilters = toStorableFilters(filters);
  return Object.fromEntries(fields.map((field) => [field, storableFilters[field]]));
};

/** Returns the values whose flags are set in the preset. */
const getSelectedValues = <Name extends keyof FiltersPresetRecord>(
  preset: FiltersPresetRecord,
  valueByFlag: Record<Name, string>,
) => (Object.keys(valueByFlag) as Name[]).flatMap((name) => (preset[name] ? valueByFlag[name] : []));
const splitSlugs = (text = 'all') => (text && text !== 'all' ? text.split(', ') : []);
const isNumber = (value: unknown): value is number => Number.isFinite(value);

/**
 * Returns a preset's filters, which apply to auctions and to offers. Missing optional fields get their default values.
 */
export const getFiltersFromPreset = (preset: FiltersPresetRecord): PresetFilters & Partial<MarketFiltersRecord> => {
  const localCurrency = preset.currency || DEFAULT_AUCTIONS_FILTERS.localCurrency;
  const defaultPrices = getDefaultPrices(localCurrency);
  const toRange = (name: 'avg' | 'bmp' | 'current_price'): PriceRange => {
    const [min, max] = [preset[`${name}_min`], preset[`${name}_max`]];
    // An empty upper bound is stored as 0.
    return [isNumber(min) ? String(min) : defaultPrices[0], isNumber(max) ? String(max || '') : defaultPrices[1]];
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
    footballPlayingStatus: getSelectedValues(preset, {
      starter: PlayingStatusOptions.Starter,
      substitute: PlayingStatusOptions.Substitute,
      not_playing: PlayingStatusOptions.NotPlaying,
    }),
    footballPositions: getSelectedValues(preset, {
      goalkeeper: FootballPositions.Goalkeeper,
      defender: FootballPositions.Defender,
      midfielder: FootballPositions.Midfielder,
      forward: FootballPositions.Forward,
    }),
    footballTeams: splitSlugs(preset.clubs),
    gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    leagues: splitSlugs(preset.leagues),
    localCurrency,
    scarcities: getSelectedValues(preset, {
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
