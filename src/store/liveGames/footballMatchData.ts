import { addHours } from 'date-fns/addHours';
import { GameStatus } from '@/constants/games';
import { GAME_REFRESH_ALLOWED_TIME } from '@/constants/liveGames';
import type { GameWithTeams } from '@/records/games';
import type {
  FootballFullGameRecord,
  FormationRecord,
  FullGameRecord,
  LiveFootballGameRecord,
  PlayerStatsInFormationRecord,
  PreGameRecord,
} from '@/records/liveGames';
import type { PlayerRecord } from '@/records/players';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { withoutAbsent } from '@/utils/withoutAbsent';

const TOP_PERFORMERS = 5;

type Player = PlayerStatsInFormationRecord;

/** Tells a game that is known in full from one without line-ups. */
export const isFootballGameData = (game?: LiveFootballGameRecord): game is FullGameRecord =>
  game?.awayRedCards !== undefined;

/** Those who start first, then those who came on, the bench and whoever was left out. */
export const getFootballTeamPlayersFlat = ({ lineup, substitutes, bench, out }: FormationRecord): Player[] =>
  [lineup?.flat(), substitutes, bench, out].flatMap((players) => players ?? []);

export const isPlayerLinedUp = ({ manager_details }: Player) => !!manager_details?.lineups?.length;

const getTeamRedCards = (players: readonly Player[]) => players.filter(({ RedCard }) => RedCard === 1).length;

/** The goals, cards and substitutions, as they came. */
const getAllGameEvents = ({ goals, cards, substitutions }: FootballFullGameRecord['events']) =>
  [goals, cards, substitutions].flatMap((events) => events ?? []);

const scoreOf = ({ VX5Score }: Player) => Number(VX5Score) || 0;

/** Those in lineups first, then those on the game sheet, the better scores and the higher shirt numbers. */
const byImportance = (a: Player, b: Player) =>
  Number(isPlayerLinedUp(b)) - Number(isPlayerLinedUp(a)) ||
  Number(b.OnGameSheet ?? false) - Number(a.OnGameSheet ?? false) ||
  scoreOf(b) - scoreOf(a) ||
  (b.JerseyNumber ?? 0) - (a.JerseyNumber ?? 0);

/** `awayPlayers` and `homePlayers` hold each player once. */
export const getFootballMatchData = (
  { game: item, home, away, events, game_team_stats: stats }: FootballFullGameRecord,
  awayPlayers: readonly Player[],
  homePlayers: readonly Player[],
): FullGameRecord => {
  const { game } = item;
  const now = new Date();
  const idsOf = (players: readonly Player[]) =>
    players.map(({ PlayerId }) => getPlayerStatsByGameId(PlayerId, game.GameId));
  const players = [...awayPlayers, ...homePlayers];
  const hasStarted = game.Status === GameStatus.played || game.Status === GameStatus.playing;
  const own = players.filter((player) => isPlayerLinedUp(player) || player.manager_details?.in_gallery);
  const statsOf = (teamId: string) => stats.find(({ team_id }) => team_id === teamId);
  return {
    gameId: game.GameId,
    status: game.Status,
    period: game.Period ?? 0,
    minutesPlayed: game.TimeMin,
    gameTime: game.GameTime,
    compDisplayName: game.CompDisplayName,
    homeDisplayName: item.home_team,
    awayDisplayName: item.away_team,
    homeCode: game.HomeCode,
    awayCode: game.AwayCode,
    homeGoals: game.HomeGoals,
    awayGoals: game.AwayGoals,
    homeLogo: item.home_team_logo,
    awayLogo: item.away_team_logo,
    homeTeam: home.team,
    awayTeam: away.team,
    homeFormation: game.FormationHome,
    awayFormation: game.FormationAway,
    homeTeamIds: home.positions,
    awayTeamIds: away.positions,
    homeTeamIdsFlat: idsOf(homePlayers),
    awayTeamIdsFlat: idsOf(awayPlayers),
    homeRedCards: getTeamRedCards(homePlayers),
    awayRedCards: getTeamRedCards(awayPlayers),
    events: getAllGameEvents(events)
      .sort((a, b) => a.time - b.time)
      .map((event) => ({ ...event, isHome: event.team_id === home.team.TeamId })),
    halftime: events.halftime,
    fulltime: events.fulltime,
    displayHalftime: hasStarted && (game.Period ?? 0) > 1,
    linedUpPlayersIds: [...new Set(idsOf(own.sort(byImportance)))],
    topPerformersIds: hasStarted ? idsOf(players.sort((a, b) => scoreOf(b) - scoreOf(a)).slice(0, TOP_PERFORMERS)) : [],
    teamsStats: {
      home: statsOf(home.team.TeamId),
      away: statsOf(away.team.TeamId),
      homePictureUrl: home.team.PictureUrl,
      awayPictureUrl: away.team.PictureUrl,
    },
    isFavorite: item.favorite,
    lastFetchTime: now.toISOString(),
    refreshAllowed: addHours(game.GameTime, GAME_REFRESH_ALLOWED_TIME) >= now,
  };
};

/** Names and codes come from the teams here: the game has none yet. */
export const getFootballPreGameData = ({ game: item, home, away }: FootballFullGameRecord): PreGameRecord => {
  const { game } = item;
  return {
    gameId: game.GameId,
    status: game.Status,
    gameTime: game.GameTime,
    minutesPlayed: game.TimeMin,
    compDisplayName: game.CompDisplayName,
    period: game.Period ?? 0,
    homeTeam: home.team,
    awayTeam: away.team,
    homeCode: home.team.Code,
    awayCode: away.team.Code,
    homeDisplayName: home.team.DisplayName,
    awayDisplayName: away.team.DisplayName,
    homeGoals: game.HomeGoals,
    awayGoals: game.AwayGoals,
    homeLogo: item.home_team_logo,
    awayLogo: item.away_team_logo,
    isFavorite: item.favorite,
    lastFetchTime: new Date().toISOString(),
    refreshAllowed: true,
  };
};

const PLAYER_FIELDS = [
  ...(['DisplayName', 'FullName', 'MatchName', 'Slug', 'Sport', 'Position', 'MainPosition'] as const),
  ...(['Age', 'BirthDate', 'Height', 'Country', 'NationalTeam', 'JerseyNumber', 'PlayingStatus'] as const),
  ...(['Avatar', 'PictureUrl', 'SquaredPictureUrl', 'TrimmedPictureUrl'] as const),
];
/** The player himself, without his game. */
export const getPlayerFromPlayerStatsInFormation = (player: Player): PlayerRecord => ({
  ...withoutAbsent(Object.fromEntries(PLAYER_FIELDS.map((field) => [field, player[field]]))),
  ...(player.team && { TeamId: player.team.TeamId }),
  PlayerId: player.PlayerId,
});

/** The game as all football games are kept. */
export const getGameFromLive = (game: LiveFootballGameRecord): GameWithTeams => ({
  game: {
    GameId: game.gameId,
    GameTime: game.gameTime,
    Status: game.status,
    HasLineups: isFootballGameData(game),
    Period: game.period,
    TimeMin: game.minutesPlayed,
    HomeCode: game.homeCode,
    AwayCode: game.awayCode,
    HomeGoals: game.homeGoals,
    AwayGoals: game.awayGoals,
    HomeTeamId: game.homeTeam.TeamId,
    AwayTeamId: game.awayTeam.TeamId,
    CompDisplayName: game.compDisplayName,
    LastUpdate: game.lastFetchTime,
  },
  home_team: game.homeTeam.ClubName,
  away_team: game.awayTeam.ClubName,
  home_team_shortname: game.homeDisplayName,
  away_team_shortname: game.awayDisplayName,
  home_team_logo: game.homeLogo,
  away_team_logo: game.awayLogo,
});
