import { GameStatus } from '@/constants/games';
import type { GameWithTeams } from '@/records/games';
import type {
  FootballFullGameRecord,
  FootballGameEventRecord,
  FootballTeamPlayersRecord,
  FootballGameWithLineupsRecord,
  LiveFootballGameRecord,
  PlayerStatsInFormationRecord,
  FootballPreGameRecord,
} from '@/records/liveGames';
import type { PlayerRecord } from '@/records/players';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { omitUndefined } from '@/utils/omitUndefined';
import { getRefreshFields } from './refreshable';

const TOP_PERFORMER_COUNT = 5;

type Player = PlayerStatsInFormationRecord;

/** Whether the full data of a game is available, which requires its lineups. */
export const isFootballGameData = <Game extends LiveFootballGameRecord>(
  game?: Game,
): game is Game & FootballGameWithLineupsRecord => game?.awayRedCards !== undefined;

/**
 * Returns a team's players in one list: starters, substitutes who came on, the bench and players who aren't on the team
 * sheet.
 */
export const getFootballTeamPlayersFlat = ({ lineup, substitutes, bench, out }: FootballTeamPlayersRecord): Player[] =>
  [lineup?.flat(), substitutes, bench, out].flatMap((players) => players ?? []);

export const isPlayerLinedUp = ({ manager_details }: Player) => !!manager_details?.lineups?.length;

const getTeamRedCards = (players: readonly Player[]) => players.filter(({ RedCard }) => RedCard === 1).length;

/** Goals, cards and substitutions, not sorted by time. */
const getAllGameEvents = ({ goals, cards, substitutions }: FootballFullGameRecord['events']) =>
  [goals, cards, substitutions].flatMap((events) => events ?? []);

const getSortableMinute = ({ time }: FootballGameEventRecord) => {
  const [minute = 0, stoppageMinutes = 0] = (String(time).match(/\d+/g) ?? []).map(Number);
  return minute + stoppageMinutes / 100;
};

const getScore = ({ VX5Score }: Player) => Number(VX5Score) || 0;

/**
 * Sorts players in the user's lineups first, then players on the team sheet, then by score and shirt number, highest
 * first.
 */
const compareByImportance = (a: Player, b: Player) =>
  Number(isPlayerLinedUp(b)) - Number(isPlayerLinedUp(a)) ||
  Number(b.OnGameSheet ?? false) - Number(a.OnGameSheet ?? false) ||
  getScore(b) - getScore(a) ||
  (b.JerseyNumber ?? 0) - (a.JerseyNumber ?? 0);

/**
 * Converts a response with lineups to the game's full data. `awayPlayers` and `homePlayers` must not contain
 * duplicates.
 */
export const getFootballMatchData = (
  { game: gameInfo, home, away, events, game_team_stats: teamStats = [] }: FootballFullGameRecord,
  awayPlayers: readonly Player[],
  homePlayers: readonly Player[],
): FootballGameWithLineupsRecord => {
  const { game } = gameInfo;
  const getStatsIds = (players: readonly Player[]) =>
    players.map(({ PlayerId }) => getPlayerStatsByGameId(PlayerId, game.GameId));
  const players = [...awayPlayers, ...homePlayers];
  const hasStarted = game.Status === GameStatus.played || game.Status === GameStatus.playing;
  const userPlayers = players.filter((player) => isPlayerLinedUp(player) || player.manager_details?.in_gallery);
  const getTeamStats = (teamId: string) => teamStats.find(({ team_id }) => team_id === teamId);
  return {
    gameId: game.GameId,
    compDisplayName: game.CompDisplayName,
    homeDisplayName: gameInfo.home_team,
    awayDisplayName: gameInfo.away_team,
    homeLogo: gameInfo.home_team_logo,
    awayLogo: gameInfo.away_team_logo,
    homeTeam: home.team,
    awayTeam: away.team,
    homeFormation: game.FormationHome,
    awayFormation: game.FormationAway,
    homeTeamIds: home.positions,
    awayTeamIds: away.positions,
    homeTeamIdsFlat: getStatsIds(homePlayers),
    awayTeamIdsFlat: getStatsIds(awayPlayers),
    homeRedCards: getTeamRedCards(homePlayers),
    awayRedCards: getTeamRedCards(awayPlayers),
    events: getAllGameEvents(events)
      .sort((a, b) => getSortableMinute(a) - getSortableMinute(b))
      .map((event) => ({ ...event, isHome: event.team_id === home.team.TeamId })),
    halftime: events.halftime,
    fulltime: events.fulltime,
    displayHalftime: hasStarted && (game.Period ?? 0) > 1,
    linedUpPlayersIds: [...new Set(getStatsIds(userPlayers.sort(compareByImportance)))],
    topPerformersIds: hasStarted
      ? getStatsIds(players.sort((a, b) => getScore(b) - getScore(a)).slice(0, TOP_PERFORMER_COUNT))
      : [],
    teamsStats: {
      home: getTeamStats(home.team.TeamId),
      away: getTeamStats(away.team.TeamId),
      homePictureUrl: home.team.PictureUrl,
      awayPictureUrl: away.team.PictureUrl,
    },
    isFavorite: gameInfo.favorite,
    ...getRefreshFields(game),
  };
};

/**
 * Converts a response without lineups. The team names are taken from the teams because the game itself may lack them.
 */
export const getFootballPreGameData = ({
  game: gameInfo,
  home,
  away,
}: FootballFullGameRecord): FootballPreGameRecord => {
  const { game } = gameInfo;
  return {
    gameId: game.GameId,
    compDisplayName: game.CompDisplayName,
    homeTeam: home.team,
    awayTeam: away.team,
    homeDisplayName: home.team.DisplayName,
    awayDisplayName: away.team.DisplayName,
    homeLogo: gameInfo.home_team_logo,
    awayLogo: gameInfo.away_team_logo,
    isFavorite: gameInfo.favorite,
    ...getRefreshFields(game),
    refreshAllowed: true,
  };
};

const PLAYER_FIELDS = [
  ...(['DisplayName', 'FullName', 'MatchName', 'Slug', 'Sport', 'Position', 'MainPosition'] as const),
  ...(['Age', 'BirthDate', 'Height', 'Country', 'NationalTeam', 'JerseyNumber', 'PlayingStatus'] as const),
  ...(['Avatar', 'PictureUrl', 'SquaredPictureUrl', 'TrimmedPictureUrl'] as const),
];
/** Extracts the player's own data, without their statistics in the game. */
export const getPlayerFromPlayerStatsInFormation = (player: Player): PlayerRecord => ({
  ...omitUndefined(Object.fromEntries(PLAYER_FIELDS.map((field) => [field, player[field]]))),
  ...(player.team && { TeamId: player.team.TeamId }),
  PlayerId: player.PlayerId,
});

/**
 * Converts a response to the record type in which all football games are cached. Codes and names that the game lacks
 * are taken from its teams.
 */
export const getGameWithTeamsFromResponse = ({
  game: { game, ...gameInfo },
  home,
  away,
}: FootballFullGameRecord): GameWithTeams => ({
  game: {
    ...game,
    HasLineups: !!game.HasLineups,
    HomeCode: game.HomeCode || home.team.Code,
    AwayCode: game.AwayCode || away.team.Code,
  },
  home_team: home.team.ClubName,
  away_team: away.team.ClubName,
  home_team_shortname: gameInfo.home_team || home.team.DisplayName,
  away_team_shortname: gameInfo.away_team || away.team.DisplayName,
  home_team_logo: gameInfo.home_team_logo,
  away_team_logo: gameInfo.away_team_logo,
});
