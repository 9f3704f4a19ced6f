import { Sports } from '@/constants/sports';
import type { GameweekPerformerRecord, ImpactPlayerRow } from '@/records/analysis';
import type { FeaturedGameRecord } from '@/records/games';
import type {
  FootballPlayerGameStatsRecord,
  FootballPlayerStatsByGameRecord,
  GameRow,
  GameWithPlayersRecord,
  PlayerLineupRecord,
  ListedPlayer,
  PlayersByGameId,
} from '@/records/games';
import type { FootballFullGameRecord, PlayerStatsInFormationRecord } from '@/records/liveGames';
import type { FootballLineup, FootballLineupsResponse } from '@/records/results';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { getDidNotPlay, getInStartingLineup, getPlayerStatsByGameId, getPlayingStatus } from '@/utils/footballStats';
import { findGameOfCard } from '@/utils/gamesOfLineups';
import { getPlayerName } from '@/utils/playerNames';
import { withFields } from '@/utils/withFields';
import { getStatsFromScoreSheet } from './scoreSheetStats';

const getPlayerFields = (player: ListedPlayer, gameId = '', slug = '') => ({
  id: getPlayerStatsByGameId(player.PlayerId, gameId, slug),
  playerId: player.PlayerId,
  gameId,
  playerName: getPlayerName(player.DisplayName, player.MatchName),
  displayName: player.DisplayName,
  position: player.Position,
  jerseyNumber: player.JerseyNumber,
  age: player.Age,
  avatar: player.Avatar,
});

/** Returns the stats fields that all sources have in common. */
const getStatsFields = (
  { Status, HasLineups }: Pick<GameRow, 'Status' | 'HasLineups'>,
  stats?: FootballPlayerGameStatsRecord,
) => ({
  ...getPlayingStatus(stats, Status, HasLineups),
  didNotPlay: getDidNotPlay(Status, HasLineups),
  inStartingLineup: getInStartingLineup(Status, HasLineups, stats?.OnGameSheet),
  VX5Score: stats?.NewScore,
  decisiveScore: stats?.Level,
  wasSubbedOn: stats?.SubbedOn,
  wasSubbedOff: stats?.SubbedOff,
  stats,
});

export const formatPlayerStatsFromGames = (
  games: readonly GameWithPlayersRecord[],
): FootballPlayerStatsByGameRecord[] =>
  games.flatMap(({ game, playersInGame }) =>
    playersInGame.map(({ player, stats, lineups }) => ({
      ...getPlayerFields(player, game.GameId),
      ...getStatsFields(game, stats),
      sport: Sports.VexaloFootball,
      lineups: lineups as PlayerLineupRecord[],
    })),
  );

/**
 * Returns the stats of the players in featured games. Players of other games are omitted, because the games' status and
 * `hasLineups` are read from `featuredGames`.
 */
export const formatPlayerStatsFromFeaturedGames = (
  players: PlayersByGameId,
  featuredGames: readonly FeaturedGameRecord[],
): FootballPlayerStatsByGameRecord[] =>
  Object.entries(players).flatMap(([gameId, rows]) => {
    const game = featuredGames.find((featuredGame) => featuredGame.gameId === gameId);
    if (!game) return [];
    return withFields(rows, 'player').map(({ player, stats, lineups }) => ({
      ...getPlayerFields(player, gameId),
      ...getStatsFields({ Status: game.status, HasLineups: game.hasLineups }, stats),
      sport: Sports.VexaloFootball,
      lineups: (lineups ?? []) as PlayerLineupRecord[],
    }));
  });

/** Returns the stats of all players in a game's details. */
export const getFootballPlayersStatsByGame = (
  players: readonly PlayerStatsInFormationRecord[],
  { game: { game } }: FootballFullGameRecord,
): FootballPlayerStatsByGameRecord[] =>
  players.map((player) => {
    const lineups = player.manager_details?.lineups ?? [];
    return {
      ...getPlayerFields(player, game.GameId),
      ...getStatsFields(game, player),
      jerseyNumber: player.ShirtNumber,
      sport: Sports.VexaloFootball,
      lineups,
      isLinedUp: lineups.length > 0,
    };
  });

export const getPerformersStatsByGame = (
  performers: readonly GameweekPerformerRecord[],
): FootballPlayerStatsByGameRecord[] =>
  performers.map(({ player, stats, game, lineups }) => ({
    ...getPlayerFields(player, stats.GameId),
    ...getStatsFields(game, stats),
    sport: Sports.VexaloFootball,
    lineups: lineups ?? [],
    isLinedUp: true,
    didNotPlay: false,
  }));

/**
 * Returns the stats of impact players. The response doesn't contain the user's lineups, so the records get an empty id
 * and only update stats that are already cached.
 */
export const getImpactPlayerStats = (players: readonly ImpactPlayerRow[]): FootballPlayerStatsByGameRecord[] =>
  players.flatMap(({ player, game: { game }, game_stats }) =>
    game.GameId && game_stats?.stats
      ? {
          ...getPlayerFields(player, game.GameId),
          ...getStatsFields(game as GameRow, game_stats.stats),
          id: '',
          lineups: [],
        }
      : [],
  );

/**
 * Returns the stats of the players in these lineups. The ids of other managers' records end with the manager's slug,
 * which is `managerSlug` or, with `slugFromLineup`, the slug in the lineup.
 */
export const formatFootballLineupResultsToStats = (
  lineups: readonly FootballLineup[],
  { stats = {}, games = {} }: Pick<FootballLineupsResponse, 'stats' | 'games'>,
  managerSlug = '',
  slugFromLineup = false,
): FootballPlayerStatsByGameRecord[] =>
  lineups.flatMap(({ lineup, players, allLineups: defaultLineups = [] }) => {
    const slug = slugFromLineup ? lineup.VexaloUserSlug : managerSlug;
    return [...(players?.rare_players ?? []), ...(players?.common_players ?? [])].map((lineupPlayer) => {
      const { player, card, allLineups = defaultLineups } = lineupPlayer;
      // A player without a game must not get the game of their current club, except in tournament results.
      const hadNoGame = !slugFromLineup && !!lineupPlayer.game && !lineupPlayer.game.GameId;
      const gameWithTeams = findGameOfCard(lineupPlayer, games) ?? games[player.TeamId ?? ''];
      if (!gameWithTeams?.game || hadNoGame) return { ...getPlayerFields(player, '', slug), lineups: allLineups };
      const playerStats = stats[player.PlayerId];
      return {
        ...getPlayerFields(player, gameWithTeams.game.GameId, slug),
        ...getStatsFields(gameWithTeams.game, playerStats),
        lineups: allLineups,
        position: card.Position,
        VX5Score: playerStats?.VX5Score ?? 0,
        decisiveScore: playerStats?.Level ?? 0,
        wasSubbedOn: playerStats?.SubbedOn ?? false,
        wasSubbedOff: playerStats?.SubbedOff ?? false,
      };
    });
  });

export const formatPlayerStatsFromScoreSheet = (
  scoreSheet: FootballScoreSheetRecord,
): FootballPlayerStatsByGameRecord => {
  const { player, game } = scoreSheet;
  const stats = scoreSheet.stats && getStatsFromScoreSheet(scoreSheet.stats);
  return {
    ...getStatsFields({ Status: game.status, HasLineups: game.hasLineups }, stats),
    id: getPlayerStatsByGameId(player.playerId, game.gameId),
    playerId: player.playerId,
    gameId: game.gameId,
    playerName: player.name,
    displayName: player.name,
    position: player.position,
    jerseyNumber: player.jerseyNumber,
    age: player.age,
    avatar: player.avatar,
    sport: Sports.VexaloFootball,
    lineups: scoreSheet.lineups ?? [],
  };
};
