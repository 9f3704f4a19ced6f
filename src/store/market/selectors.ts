import type { MarketTeams } from '@/records/market';
import type { RootState } from '@/store/store';
import { selectLiveAuctionsFiltersModified, selectLiveAuctionsSelectedPreset } from './liveAuctionsSelectors';
import { selectLiveOffersFiltersModified, selectLiveOffersSelectedPreset } from './liveOffersSelectors';

export const selectMarketPageSelectedTab = (state: RootState) => state.marketPage.selectedTab;
export const selectFiltersPresets = (state: RootState) => state.marketPage.presets;
export const selectMarketPageTeams = (state: RootState) => state.marketPage.teams;
export const selectMarketPagePlayerTeam = (state: RootState, teamId: string): MarketTeams[string] | undefined =>
  selectMarketPageTeams(state)[teamId];

// Auctions and offers have a preset of their own applied.
export const selectCurrentPresetName = (state: RootState, forAuctions: boolean) =>
  forAuctions ? selectLiveAuctionsSelectedPreset(state) : selectLiveOffersSelectedPreset(state);
export const selectCurrentFiltersModified = (state: RootState, forAuctions: boolean) =>
  forAuctions ? selectLiveAuctionsFiltersModified(state) : selectLiveOffersFiltersModified(state);
