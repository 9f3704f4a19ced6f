import { brings } from '@/store/brings';
import { entriesWith } from '@/utils/entriesWith';
import { fetchTeamsStats, filterPlayers } from './operationTypes';

brings(fetchTeamsStats, {
  games: ({ gamesStats }) => Object.values(gamesStats?.games ?? {}),
  // Under the gameweek and the team, too: the lineup builder and the gameweek center may show different gameweeks.
  nextGames: ({ gameweekId, gamesStats }) =>
    entriesWith(
      Object.entries(gamesStats?.games ?? {}).flatMap(([team, game]) =>
        [team, gameweekId + team].map((id) => ({ ...game, id, gameweekId })),
      ),
      'game',
    ),
});

brings(filterPlayers, {
  games: ({ footballPlayers }) => footballPlayers?.breakdown?.map(({ next_game }) => ({ game: next_game })),
});
