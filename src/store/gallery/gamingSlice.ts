import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MAX_RANK_LIMIT } from '@/constants/gallery';
import { GamingUtilityListSortId } from '@/constants/sortOrders';
import { getGamingUtilityCardSortList } from '@/i18n/galleryOptions';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

/** The period that the graph of the rewards shows, and how it values their cards. */
interface RewardsPeriod {
  /** Otherwise it is the whole year. */
  isMonthly: boolean;
  /** 0 is January. */
  month: number;
  year: number;
}
/** An empty list restricts nothing. */
export interface GamingRewardsFiltersRecord {
  tiers: string[];
  scarcities: string[];
  /** Of the lineups that won: the best and the last one. */
  rankLimits: readonly [number, number];
  /** The three best ranks; the limits don't count then. */
  podiumOnly: boolean;
}
interface GamingUtilityFiltersRecord {
  footballPositions: string[];
  scarcities: string[];
  sortId: GamingUtilityListSortId;
  /** A part of a player's name. */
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
  /** What is chosen of it: by itself it is the current month. */
  period: {} as Partial<RewardsPeriod>,
  /** The reward cards count with what they are worth today, not with what they were when they were won. */
  isValueNow: false,
  rewardsFilters: DEFAULT_GAMING_STATS_REWARDS_FILTERS,
  utilityFilters: { ...DEFAULT_GAMING_UTILITY_CARDS_FILTERS, search: '' } as GamingUtilityFiltersRecord,
};
type State = typeof initialState;

/** How the manager looks at what his cards have won, until he closes the gallery. */
export const gamingSlice = createSlice({
  name: 'gaming',
  initialState,
  reducers: {
    setGamingStatsPeriod: (state, { payload }: PayloadAction<Partial<RewardsPeriod>>) =>
      void Object.assign(state.period, payload),
    setGamingStatsIsValueNow: (state, { payload }: PayloadAction<boolean>) => {
      state.isValueNow = payload;
    },
    setGalleryGamingStatsFilters: (state: State, { payload }: PayloadAction<Partial<GamingRewardsFiltersRecord>>) => ({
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

const countMonths = () => new Date().getFullYear() * 12 + new Date().getMonth();
export const selectGamingStatsPeriod = createSelector(
  [(state: RootState) => state.gaming.period, countMonths],
  (chosen, months): RewardsPeriod => ({
    isMonthly: true,
    month: months % 12,
    year: Math.floor(months / 12),
    ...chosen,
  }),
);
export const selectGamingStatsIsValueNow = (state: RootState) => state.gaming.isValueNow;
export const selectGalleryGamingRewardsFilters = (state: RootState) => state.gaming.rewardsFilters;
export const selectGamingUtilityFilters = (state: RootState) => state.gaming.utilityFilters;

/** Each chosen tier and scarcity counts. */
export const selectGamingStatsActiveFilters = (state: RootState) => {
  const { tiers, scarcities, rankLimits, podiumOnly } = selectGalleryGamingRewardsFilters(state);
  const isLimited = rankLimits[0] !== 1 || rankLimits[1] !== MAX_RANK_LIMIT;
  return tiers.length + scarcities.length + Number(podiumOnly) + Number(isLimited);
};
export const selectGamingUtilityCardsActiveFilters = (state: RootState) => {
  const { footballPositions, scarcities } = selectGamingUtilityFilters(state);
  return Number(footballPositions.length > 0) + Number(scarcities.length > 0);
};
export const selectGamingUtilitySortId = (state: RootState) => selectGamingUtilityFilters(state).sortId;
// The list takes the language from the app.
export const selectGamingUtilitySortOrderLabel = createSelector(
  [selectGamingUtilitySortId, selectLocale],
  (sortId) => getGamingUtilityCardSortList().find(({ value }) => value === sortId)?.name ?? '',
);
