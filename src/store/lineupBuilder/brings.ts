import { brings } from '@/store/brings';
import { entriesWith } from '@/utils/entriesWith';
import { fetchTeamsStats, filterPlayers } from './operationTypes';

brings(fetchTeamsStats, {
  games: ({ gamesStats }) => Object.values(gamesStats?.games ?? {}),
  nextGames: ({ gameweekId, gamesStats }) =>
    entriesWith(
      Object.entries(gamesStats?.games ?? {}).map(([id, game]) => ({ ...game, id, gameweekId })),
      'game',
    ),
});

brings(filterPlayers, {
  games: ({ footballPlayers }) => footballPlayers?.breakdown?.map(({ next_game }) => ({ game: next_game })),
});
