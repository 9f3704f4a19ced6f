import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  activeCarouselIndex: 0,
  /** Number of the last gameweek in the historical performance chart. `null` stands for the previous gameweek. */
  historicalPerformanceGameweekMax: null as number | null,
  /** Whether the carousel should scroll back to its first page. */
  resetSummaryCarousel: false,
  showCardBack: false,
};

export const lineupSummarySlice = createSlice({
  name: 'lineupSummary',
  initialState,
  reducers: {
    setActiveCarouselIndex: (state, { payload }: PayloadAction<number>) => {
      state.activeCarouselIndex = payload;
    },
    setResetSummaryCarousel: (state, { payload }: PayloadAction<boolean>) => {
      state.resetSummaryCarousel = payload;
    },
    setHistoricalPerformanceGameweekMax: (state, { payload }: PayloadAction<number | null>) => {
      state.historicalPerformanceGameweekMax = payload;
    },
    toggleLineupSummaryShowCardBack: (state) => {
      state.showCardBack = !state.showCardBack;
    },
    resetLineupSummary: () => initialState,
  },
});

export const {
  resetLineupSummary,
  setActiveCarouselIndex,
  setHistoricalPerformanceGameweekMax,
  setResetSummaryCarousel,
  toggleLineupSummaryShowCardBack,
} = lineupSummarySlice.actions;
