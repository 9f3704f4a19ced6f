import { providesRecords } from '@/store/sharedRecords';
import { withFields } from '@/utils/withFields';
import { fetchTeamsStats, filterPlayers } from './operationTypes';

providesRecords(fetchTeamsStats, {
  games: ({ gamesStats }) => Object.values(gamesStats?.games ?? {}),
  // Each game is stored by team id, and also by gameweek and team id because the lineup builder and the gameweek center
  // may show different gameweeks.
  nextGames: ({ gameweekId, gamesStats }) =>
    withFields(
      Object.entries(gamesStats?.games ?? {}).flatMap(([teamId, game]) =>
        [teamId, gameweekId + teamId].map((id) => ({ ...game, id, gameweekId })),
      ),
      'game',
    ),
});

providesRecords(filterPlayers, {
  games: ({ footballPlayers }) => footballPlayers?.breakdown?.map(({ next_game }) => ({ game: next_game })),
});
