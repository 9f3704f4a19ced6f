import type { PayloadAction } from '@reduxjs/toolkit';
import type { MarketFiltersRecord } from '@/records/market';

/** The filters of a list, and the preset that it has applied. */
export interface FiltersState<Filters extends MarketFiltersRecord> {
  filters: Filters;
  /** The preset's own, as it was applied or saved; none without a preset. */
  presetFilters: Filters | null;
  selectedPresetName: string;
  /** The manager's currency and favourite scarcity have been set. That happens once. */
  initialized: boolean;
}

interface SavedPreset {
  forAuctions: boolean;
  presetName: string;
}

export const getFiltersState = <Filters extends MarketFiltersRecord>(filters: Filters): FiltersState<Filters> => ({
  filters,
  presetFilters: null,
  selectedPresetName: '',
  initialized: false,
});

/** What can happen to the filters of a list that knows presets. */
export const getFilterReducers = <Filters extends MarketFiltersRecord>(defaults: Filters) => {
  type State = FiltersState<Filters>;
  return {
    change: (state: State, { payload }: PayloadAction<Partial<Filters>>) => {
      state.filters = { ...state.filters, ...payload };
    },
    reset: (state: State) => {
      Object.assign(state, { filters: defaults, presetFilters: null, selectedPresetName: '' });
    },
    restore: (state: State) => {
      state.filters = state.presetFilters ?? defaults;
    },
    setPresetFilters: (state: State, { payload }: PayloadAction<Partial<Filters>>) => {
      state.presetFilters = { ...defaults, ...payload };
    },
    setSelectedPreset: (state: State, { payload }: PayloadAction<string>) => {
      state.selectedPresetName = payload;
    },
    setInitialized: (state: State, { payload }: PayloadAction<boolean>) => {
      state.initialized = payload;
    },
    /** For when the filters of a list have been saved under a name: of this list, if `forAuctions` is the same. */
    keepSaved: (state: State, { meta }: { meta?: { arg: SavedPreset } }, forAuctions: boolean) => {
      if (meta?.arg.forAuctions !== forAuctions) return;
      state.presetFilters = state.filters;
      state.selectedPresetName = meta.arg.presetName;
    },
  };
};
