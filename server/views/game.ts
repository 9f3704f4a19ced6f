import { Sports } from '@/constants/sports';
import type { GameRow, TeamsOfGame } from '@/records/games';
import { pointsOf, stateOf } from '../world/games';
import type { Sport } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { worldOf } from '../world/sports';
import { findTeam } from '../world/teams';
import type { Game, GameState, Points } from '../world/types';
import { baseballRow } from './baseballGame';
import { basketballRow } from './basketballGame';
import { isoTime } from './date';
import { teamLogo } from './team';

/** What each sport tells of a game besides. Football counts goals, the others a score. */
const OF_SPORT: Record<Sport, (game: Game, state: GameState, points: Points) => object> = {
  [Sports.VexaloFootball]: (_, { moment }, { home, away }) => {
    return { TimeMin: Math.max(0, moment), HomeGoals: home, AwayGoals: away };
  },
  [Sports.VexaloBasketball]: (game, state, { home, away }) => {
    return { HomeScore: home, AwayScore: away, ...basketballRow(game, state) };
  },
  [Sports.VexaloBaseball]: (game, state, { home, away }) => {
    return { HomeScore: home, AwayScore: away, ...baseballRow(game, state) };
  },
};

/** The game itself. */
export const gameRow = (game: Game, now: number) => gameRowIn(game, stateOf(game, now), now);

export const gameRowIn = (game: Game, state: GameState, now: number): GameRow => {
  const competition = findLeague(game.competition);
  return {
    GameId: game.id,
    GameTime: isoTime(game.kickOff),
    Status: state.status,
    Period: state.period,
    HomeCode: findTeam(game.home).code,
    AwayCode: findTeam(game.away).code,
    HomeTeamId: game.home,
    AwayTeamId: game.away,
    CompDisplayName: competition.name,
    CompSlug: competition.slug,
    HasLineups: state.hasLineups,
    LastUpdate: isoTime(now),
    ...OF_SPORT[game.sport](game, state, worldOf(game.sport).points(game, state.moment)),
  };
};

export const gameTeams = ({ home: homeId, away: awayId }: Game): TeamsOfGame => {
  const [home, away] = [findTeam(homeId), findTeam(awayId)];
  return {
    home_team: home.name,
    away_team: away.name,
    home_team_shortname: home.shortName,
    away_team_shortname: away.shortName,
    home_team_logo: teamLogo(home),
    away_team_logo: teamLogo(away),
    home_team_id: home.id,
    away_team_id: away.id,
    home_code: home.code,
    away_code: away.code,
  };
};

export const gameWithTeams = (game: Game, now: number) => ({ game: gameRow(game, now), ...gameTeams(game) });

/** Each game stands under both of its teams. */
export const gamesByTeam = (games: readonly Game[], now: number) =>
  Object.fromEntries(
    games.flatMap((game) => {
      const record = gameWithTeams(game, now);
      return [game.home, game.away].map((team) => [team, record]);
    }),
  );

/** The same in small letters, as the landing page and score sheets send it. */
export const gameLite = (game: Game, now: number) => {
  const [row, teams, points] = [gameRow(game, now), gameTeams(game), pointsOf(game, now)];
  return {
    gameId: row.GameId,
    gameTime: row.GameTime,
    status: row.Status,
    hasLineups: row.HasLineups,
    period: row.Period,
    timeMin: Math.max(0, stateOf(game, now).moment),
    homeCode: row.HomeCode,
    awayCode: row.AwayCode,
    homeGoals: points.home,
    awayGoals: points.away,
    homeDisplayName: teams.home_team,
    awayDisplayName: teams.away_team,
    homeShortName: teams.home_team_shortname,
    awayShortName: teams.away_team_shortname,
    homeTeamLogo: teams.home_team_logo,
    awayTeamLogo: teams.away_team_logo,
  };
};
