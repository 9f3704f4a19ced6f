import type { FeaturePageLoaders, Routes } from '@/navigation/route';

export const watchlists = {
  CommunityWatchlistsSortOrder: {
    as: 'sheet',
    screen: () => require('./CommunityWatchlistsSortOrder').CommunityWatchlistsSortOrder,
  },
  WatchlistPage: { tabs: 'all', screen: () => require('./page/WatchlistPage').WatchlistPage },
  PlayersInWatchlistFilters: {
    as: 'sheet',
    screen: () => require('./sheets/PlayersInWatchlistFilters').PlayersInWatchlistFilters,
  },
  AddPlayersToWatchlistModal: {
    as: 'sheet',
    screen: () => require('./sheets/AddPlayersToWatchlistModal').AddPlayersToWatchlistModal,
  },
  PlayerLinksToWatchlistsModal: {
    as: 'sheet',
    screen: () => require('./sheets/PlayerLinksToWatchlistsModal').PlayerLinksToWatchlistsModal,
  },
  PlayerOptionsModal: { as: 'modal', screen: () => require('./sheets/PlayerOptionsModal').PlayerOptionsModal },
  CreateWatchlistModal: { as: 'modal', screen: () => require('./sheets/CreateWatchlistModal').CreateWatchlistModal },
  EditWatchlistModal: {
    as: 'modal',
    screen: () => require('./sheets/EditPlayersWatchlistModal').EditPlayersWatchlistModal,
  },
  WatchlistOptionsModal: { as: 'modal', screen: () => require('./sheets/WatchlistOptionsModal').WatchlistOptionsModal },
  ReactivateWatchlistModal: {
    as: 'modal',
    screen: () => require('./sheets/ReactivateWatchlistModal').ReactivateWatchlistModal,
  },
  DeleteWatchlistModal: { as: 'modal', screen: () => require('./sheets/DeleteWatchlistModal').DeleteWatchlistModal },
} satisfies Routes;

export const watchlistsPages = {
  Watchlists: () => require('./UserWatchlists').UserWatchlists,
  WatchlistsGlimpse: () => require('./WatchlistGlimpseFlatList').WatchlistGlimpseFlatList,
} satisfies FeaturePageLoaders;
