import { getImpactPlayerStats, getPerformersStatsByGame } from '@/store/games/footballPlayerStats';
import { providesRecords } from '@/store/sharedRecords';
import { extractPlayers } from '@/utils/playerRows';
import { getTeamsFromGame } from '@/utils/teamRecords';
import {
  fetchGameweekPerformers,
  fetchImpactPlayersForCompetition,
  fetchMoreGameweekPerformers,
} from './operationTypes';

providesRecords([fetchGameweekPerformers, fetchMoreGameweekPerformers], {
  players: ({ performers }) => extractPlayers(performers),
  games: ({ performers }) =>
    performers.map(({ home_display_name, away_display_name, ...row }) => ({
      ...row,
      home_team_shortname: home_display_name,
      away_team_shortname: away_display_name,
    })),
  gameStatistics: ({ performers }) => getPerformersStatsByGame(performers),
  teams: ({ performers }) => [...performers.flatMap(getTeamsFromGame), ...performers.map(({ team }) => team)],
});

providesRecords(fetchGameweekPerformers, {
  availability: ({ performers }) =>
    performers?.map(({ player, playerStatus }) => playerStatus && { ...playerStatus, playerId: player.PlayerId }),
});

providesRecords(fetchImpactPlayersForCompetition, {
  games: ({ data }) => data?.map(({ game }) => game),
  gameStatistics: ({ data }) => getImpactPlayerStats(data ?? []),
});
