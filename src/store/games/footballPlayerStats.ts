import { Sports } from '@/constants/sports';
import type { GameweekPerformerRecord, ImpactPlayerAnswer } from '@/records/analysis';
import type { FeaturedGameRecord } from '@/records/games';
import type {
  FootballPlayerGameStatsRecord,
  FootballPlayerStatsByGameRecord,
  GameRow,
  GameWithPlayersRecord,
  LineupOfPlayerRecord,
  PlayerInLists,
  PlayersInGames,
} from '@/records/games';
import type { FootballFullGameRecord, PlayerStatsInFormationRecord } from '@/records/liveGames';
import type { FootballLineup, FootballLineupsAnswer } from '@/records/results';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { entriesWith } from '@/utils/entriesWith';
import { getDidNotPlay, getInStartingLineup, getPlayerStatsByGameId, getPlayingStatus } from '@/utils/footballStats';
import { findGameOfCard } from '@/utils/gamesOfLineups';
import { getPlayerName } from '@/utils/playerNames';
import { getStatsFromScoreSheet } from './scoreSheetStats';

const getIdentity = (player: PlayerInLists, gameId = '', slug = '') => ({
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

/** What every source tells of a player in a game. */
const getPart = (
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
      ...getIdentity(player, game.GameId),
      ...getPart(game, stats),
      sport: Sports.VexaloFootball,
      lineups: lineups as LineupOfPlayerRecord[],
    })),
  );

/** Of a landing page's games alone: nothing else tells whether the line-ups of a game are known. */
export const formatPlayersInFeaturedGames = (
  players: PlayersInGames,
  featuredGames: readonly FeaturedGameRecord[],
): FootballPlayerStatsByGameRecord[] =>
  Object.entries(players).flatMap(([gameId, rows]) => {
    const game = featuredGames.find((one) => one.gameId === gameId);
    if (!game) return [];
    return entriesWith(rows, 'player').map(({ player, stats, lineups }) => ({
      ...getIdentity(player, gameId),
      ...getPart({ Status: game.status, HasLineups: game.hasLineups }, stats),
      sport: Sports.VexaloFootball,
      lineups: (lineups ?? []) as LineupOfPlayerRecord[],
    }));
  });

/** The players of a game that was opened. */
export const getFootballPlayersStatsByGame = (
  players: readonly PlayerStatsInFormationRecord[],
  { game: { game } }: FootballFullGameRecord,
): FootballPlayerStatsByGameRecord[] =>
  players.map((player) => {
    const lineups = player.manager_details?.lineups ?? [];
    return {
      ...getIdentity(player, game.GameId),
      ...getPart(game, player),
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
    ...getIdentity(player, stats.GameId),
    ...getPart(game, stats),
    sport: Sports.VexaloFootball,
    lineups: lineups ?? [],
    isLinedUp: true,
    didNotPlay: false,
  }));

/** They come without the manager's lineups, so that these records have no id: only those that are known take their figures. */
export const getImpactPlayersStats = (players: readonly ImpactPlayerAnswer[]): FootballPlayerStatsByGameRecord[] =>
  players.flatMap(({ player, game: { game }, game_stats }) =>
    game.GameId && game_stats?.stats
      ? { ...getIdentity(player, game.GameId), ...getPart(game as GameRow, game_stats.stats), id: '', lineups: [] }
      : [],
  );

/** The players of lineups. Those of another manager get his slug in their ids: his own, or the one that is given. */
export const formatFootballLineupResultsToStats = (
  lineups: readonly FootballLineup[],
  { stats = {}, games = {} }: Pick<FootballLineupsAnswer, 'stats' | 'games'>,
  managerSlug = '',
  slugFromLineup = false,
): FootballPlayerStatsByGameRecord[] =>
  lineups.flatMap(({ lineup, players, allLineups: ofLineup = [] }) => {
    const slug = slugFromLineup ? lineup.VexaloUserSlug : managerSlug;
    return [...(players?.rare_players ?? []), ...(players?.common_players ?? [])].map((entry) => {
      const { player, card, allLineups = ofLineup } = entry;
      // Who had no game has none, whatever his club of today did; only a tournament shows the games of clubs.
      const hadNoGame = !slugFromLineup && !!entry.game && !entry.game.GameId;
      const row = findGameOfCard(entry, games) ?? games[player.TeamId ?? ''];
      if (!row?.game || hadNoGame) return { ...getIdentity(player, '', slug), lineups: allLineups };
      const line = stats[player.PlayerId];
      return {
        ...getIdentity(player, row.game.GameId, slug),
        ...getPart(row.game, line),
        lineups: allLineups,
        position: card.Position,
        VX5Score: line?.VX5Score ?? 0,
        decisiveScore: line?.Level ?? 0,
        wasSubbedOn: line?.SubbedOn ?? false,
        wasSubbedOff: line?.SubbedOff ?? false,
      };
    });
  });

export const formatPlayerStatsFromScoreSheet = (sheet: FootballScoreSheetRecord): FootballPlayerStatsByGameRecord => {
  const { player, game } = sheet;
  const stats = sheet.stats && getStatsFromScoreSheet(sheet.stats);
  return {
    ...getPart({ Status: game.status, HasLineups: game.hasLineups }, stats),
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
    lineups: sheet.lineups ?? [],
  };
};
