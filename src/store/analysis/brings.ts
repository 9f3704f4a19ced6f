import { brings } from '@/store/brings';
import { getImpactPlayersStats, getPerformersStatsByGame } from '@/store/games/footballPlayerStats';
import { playersIn } from '@/utils/playerRows';
import { getTeamsOfGame } from '@/utils/teamRecords';
import {
  fetchGameweekPerformers,
  fetchImpactPlayersForCompetition,
  fetchMoreGameweekPerformers,
} from './operationTypes';

brings([fetchGameweekPerformers, fetchMoreGameweekPerformers], {
  players: ({ performers }) => playersIn(performers),
  games: ({ performers }) =>
    performers.map(({ home_display_name, away_display_name, ...row }) => ({
      ...row,
      home_team_shortname: home_display_name,
      away_team_shortname: away_display_name,
    })),
  gameStatistics: ({ performers }) => getPerformersStatsByGame(performers),
  teams: ({ performers }) => [...performers.flatMap(getTeamsOfGame), ...performers.map(({ team }) => team)],
});

brings(fetchGameweekPerformers, {
  availability: ({ performers }) =>
    performers?.map(({ player, playerStatus }) => playerStatus && { ...playerStatus, playerId: player.PlayerId }),
});

brings(fetchImpactPlayersForCompetition, {
  games: ({ data }) => data?.map(({ game }) => game),
  gameStatistics: ({ data }) => getImpactPlayersStats(data ?? []),
});
