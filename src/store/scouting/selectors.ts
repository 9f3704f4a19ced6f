import type { RootState } from '@/store/store';

export const selectScoutPlayersActiveTab = (state: RootState) => state.scoutPlayers.activeTab;
export const selectWatchlistsGlimpseIds = (state: RootState) => state.scoutPlayers.watchlistsGlimpseIds;
