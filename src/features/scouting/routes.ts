import type { Routes } from '@/navigation/route';

export const scouting = {
  PlayerFinderFiltersModal: {
    as: 'sheet',
    screen: () => require('./finder/PlayerFinderFiltersModal').PlayerFinderFiltersModal,
  },
  PlayersRankingsFiltersModal: {
    as: 'sheet',
    screen: () => require('./rankings/PlayersRankingsFiltersModal').PlayersRankingsFiltersModal,
  },
  PlayersRankingsLastGames: {
    as: 'sheet',
    screen: () => require('./rankings/PlayersRankingsLastGames').PlayersRankingsLastGames,
  },
  PlayersRankingsPosition: {
    as: 'sheet',
    screen: () => require('./rankings/PlayersRankingsPosition').PlayersRankingsPosition,
  },
  ScoutPlayers: { tabs: ['ScoutNavigator'], screen: () => require('./ScoutPlayersScreen').ScoutPlayersScreen },
} satisfies Routes;
