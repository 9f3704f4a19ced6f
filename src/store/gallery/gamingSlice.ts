import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MAX_RANK_LIMIT } from '@/constants/gallery';
import { GamingUtilityListSortId } from '@/constants/sortOrders';
import { getGamingUtilityCardSortList } from '@/i18n/galleryOptions';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

/** Period shown in the rewards graph. */
interface RewardsPeriod {
  /** Whether a single month is shown instead of the whole year. */
  isMonthly: boolean;
  /** 0 is January. */
  month: number;
  year: number;
}
/** Filters for the rewards that a manager has won. Filters with an empty list aren't applied. */
export interface GamingRewardsFiltersRecord {
  tiers: string[];
  scarcities: string[];
  /** Best and worst rank of the lineups that won the rewards. */
  rankLimits: readonly [number, number];
  /** Whether to show only the top three ranks and ignore `rankLimits`. */
  podiumOnly: boolean;
}
interface GamingUtilityFiltersRecord {
  footballPositions: string[];
  scarcities: string[];
  sortId: GamingUtilityListSortId;
  /** Full or partial name of a player. */
  search: string;
}

export const DEFAULT_GAMING_STATS_REWARDS_FILTERS: GamingRewardsFiltersRecord = {
  tiers: [],
  scarcities: [],
  rankLimits: [1, MAX_RANK_LIMIT],
  podiumOnly: false,
};
export const DEFAULT_GAMING_UTILITY_CARDS_FILTERS = {
  footballPositions: [],
  scarcities: [],
  sortId: GamingUtilityListSortId.CARDS_WON,
} satisfies Partial<GamingUtilityFiltersRecord>;

const initialState = {
  /** Fields of the period that the user has changed. Missing fields default to the current month. */
  period: {} as Partial<RewardsPeriod>,
  /** Whether reward cards are valued at today's price instead of the price when they were won. */
  isValueNow: false,
  rewardsFilters: DEFAULT_GAMING_STATS_REWARDS_FILTERS,
  utilityFilters: { ...DEFAULT_GAMING_UTILITY_CARDS_FILTERS, search: '' } as GamingUtilityFiltersRecord,
};
type GamingState = typeof initialState;

/** Settings of the gaming stats, reset when the gallery is closed. */
export const gamingSlice = createSlice({
  name: 'gaming',
  initialState,
  reducers: {
    setGamingStatsPeriod: (state, { payload }: PayloadAction<Partial<RewardsPeriod>>) =>
      void Object.assign(state.period, payload),
    setGamingStatsIsValueNow: (state, { payload }: PayloadAction<boolean>) => {
      state.isValueNow = payload;
    },
    setGalleryGamingStatsFilters: (
      state: GamingState,
      { payload }: PayloadAction<Partial<GamingRewardsFiltersRecord>>,
    ) => ({
      ...state,
      rewardsFilters: { ...state.rewardsFilters, ...payload },
    }),
    setGalleryGamingUtilityFilters: (state, { payload }: PayloadAction<Partial<GamingUtilityFiltersRecord>>) =>
      void Object.assign(state.utilityFilters, payload),
    resetGamingState: () => initialState,
  },
});
export const {
  setGamingStatsPeriod,
  setGamingStatsIsValueNow,
  setGalleryGamingStatsFilters,
  setGalleryGamingUtilityFilters,
  resetGamingState,
} = gamingSlice.actions;

const getCurrentMonthIndex = () => new Date().getFullYear() * 12 + new Date().getMonth();
export const selectGamingStatsPeriod = createSelector(
  [(state: RootState) => state.gaming.period, getCurrentMonthIndex],
  (selectedPeriod, monthIndex): RewardsPeriod => ({
    isMonthly: true,
    month: monthIndex % 12,
    year: Math.floor(monthIndex / 12),
    ...selectedPeriod,
  }),
);
export const selectGamingStatsIsValueNow = (state: RootState) => state.gaming.isValueNow;
export const selectGalleryGamingRewardsFilters = (state: RootState) => state.gaming.rewardsFilters;
export const selectGamingUtilityFilters = (state: RootState) => state.gaming.utilityFilters;

/** Number of active filters. Each selected tier and each selected scarcity counts. */
export const selectGamingStatsActiveFilters = (state: RootState) => {
  const { tiers, scarcities, rankLimits, podiumOnly } = selectGalleryGamingRewardsFilters(state);
  const hasRankLimits = rankLimits[0] !== 1 || rankLimits[1] !== MAX_RANK_LIMIT;
  return tiers.length + scarcities.length + Number(podiumOnly) + Number(hasRankLimits);
};
export const selectGamingUtilityCardsActiveFilters = (state: RootState) => {
  const { footballPositions, scarcities } = selectGamingUtilityFilters(state);
  return Number(footballPositions.length > 0) + Number(scarcities.length > 0);
};
export const selectGamingUtilitySortId = (state: RootState) => selectGamingUtilityFilters(state).sortId;
// `selectLocale` makes the label update when the language changes.
export const selectGamingUtilitySortOrderLabel = createSelector(
  [selectGamingUtilitySortId, selectLocale],
  (sortId) => getGamingUtilityCardSortList().find(({ value }) => value === sortId)?.name ?? '',
);
