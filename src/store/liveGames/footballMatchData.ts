import { GameStatus } from '@/constants/games';
import type { GameWithTeams } from '@/records/games';
import type {
  FootballFullGameRecord,
  FootballGameEventRecord,
  FormationRecord,
  FullGameRecord,
  LiveFootballGameRecord,
  PlayerStatsInFormationRecord,
  PreGameRecord,
} from '@/records/liveGames';
import type { PlayerRecord } from '@/records/players';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { getRefreshFields } from './refreshable';

const TOP_PERFORMERS = 5;

type Player = PlayerStatsInFormationRecord;

/** Tells a game that is known in full from one without line-ups. */
export const isFootballGameData = <Game extends LiveFootballGameRecord>(game?: Game): game is Game & FullGameRecord =>
  game?.awayRedCards !== undefined;

/** Those who start first, then those who came on, the bench and whoever was left out. */
export const getFootballTeamPlayersFlat = ({ lineup, substitutes, bench, out }: FormationRecord): Player[] =>
  [lineup?.flat(), substitutes, bench, out].flatMap((players) => players ?? []);

export const isPlayerLinedUp = ({ manager_details }: Player) => !!manager_details?.lineups?.length;

const getTeamRedCards = (players: readonly Player[]) => players.filter(({ RedCard }) => RedCard === 1).length;

/** The goals, cards and substitutions, as they came. */
const getAllGameEvents = ({ goals, cards, substitutions }: FootballFullGameRecord['events']) =>
  [goals, cards, substitutions].flatMap((events) => events ?? []);

const minuteOf = ({ time }: FootballGameEventRecord) => {
  const [minute = 0, added = 0] = (String(time).match(/\d+/g) ?? []).map(Number);
  return minute + added / 100;
};

const scoreOf = ({ VX5Score }: Player) => Number(VX5Score) || 0;

/** Those in lineups first, then those on the game sheet, the better scores and the higher shirt numbers. */
const byImportance = (a: Player, b: Player) =>
  Number(isPlayerLinedUp(b)) - Number(isPlayerLinedUp(a)) ||
  Number(b.OnGameSheet ?? false) - Number(a.OnGameSheet ?? false) ||
  scoreOf(b) - scoreOf(a) ||
  (b.JerseyNumber ?? 0) - (a.JerseyNumber ?? 0);

/** `awayPlayers` and `homePlayers` hold each player once. */
export const getFootballMatchData = (
  { game: item, home, away, events, game_team_stats: stats = [] }: FootballFullGameRecord,
  awayPlayers: readonly Player[],
  homePlayers: readonly Player[],
): FullGameRecord => {
  const { game } = item;
  const idsOf = (players: readonly Player[]) =>
    players.map(({ PlayerId }) => getPlayerStatsByGameId(PlayerId, game.GameId));
  const players = [...awayPlayers, ...homePlayers];
  const hasStarted = game.Status === GameStatus.played || game.Status === GameStatus.playing;
  const own = players.filter((player) => isPlayerLinedUp(player) || player.manager_details?.in_gallery);
  const statsOf = (teamId: string) => stats.find(({ team_id }) => team_id === teamId);
  return {
    gameId: game.GameId,
    compDisplayName: game.CompDisplayName,
    homeDisplayName: item.home_team,
    awayDisplayName: item.away_team,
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
      .sort((a, b) => minuteOf(a) - minuteOf(b))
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
    ...getRefreshFields(game),
  };
};

/** Names come from the teams here: the game has none yet. */
export const getFootballPreGameData = ({ game: item, home, away }: FootballFullGameRecord): PreGameRecord => {
  const { game } = item;
  return {
    gameId: game.GameId,
    compDisplayName: game.CompDisplayName,
    homeTeam: home.team,
    awayTeam: away.team,
    homeDisplayName: home.team.DisplayName,
    awayDisplayName: away.team.DisplayName,
    homeLogo: item.home_team_logo,
    awayLogo: item.away_team_logo,
    isFavorite: item.favorite,
    ...getRefreshFields(game),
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

/** Where the game stands, as all football games are kept. Before the line-ups its codes come from the teams. */
export const getGameOfAnswer = ({ game: { game, ...item }, home, away }: FootballFullGameRecord): GameWithTeams => ({
  game: {
    ...game,
    HasLineups: !!game.HasLineups,
    HomeCode: game.HomeCode || home.team.Code,
    AwayCode: game.AwayCode || away.team.Code,
  },
  home_team: home.team.ClubName,
  away_team: away.team.ClubName,
  home_team_shortname: item.home_team || home.team.DisplayName,
  away_team_shortname: item.away_team || away.team.DisplayName,
  home_team_logo: item.home_team_logo,
  away_team_logo: item.away_team_logo,
});
