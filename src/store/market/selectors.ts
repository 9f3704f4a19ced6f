import type { MarketTeams } from '@/records/market';
import type { RootState } from '@/store/store';
import { liveAuctions } from './auctions';
import { liveOffers } from './offers';

export const selectMarketPageSelectedTab = (state: RootState) => state.marketPage.selectedTab;
export const selectFiltersPresets = (state: RootState) => state.marketPage.presets;
export const selectPresetsStatus = (state: RootState) => state.marketPage.presetsStatus;
export const selectMarketPageTeams = (state: RootState) => state.marketPage.teams;
export const selectMarketPagePlayerTeam = (state: RootState, teamId: string): MarketTeams[string] | undefined =>
  selectMarketPageTeams(state)[teamId];

// Auctions and offers each have their own preset applied.
export const selectCurrentPresetName = (state: RootState, forAuctions: boolean) =>
  (forAuctions ? liveAuctions : liveOffers).select(state).presetName;
export const selectCurrentFiltersModified = (state: RootState, forAuctions: boolean) =>
  (forAuctions ? liveAuctions : liveOffers).selectIsModified(state);
