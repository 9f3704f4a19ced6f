import { Sports } from '@/constants/sports';
import type { GameRow, GameTeamFields } from '@/records/games';
import { getGameScore, stateOf } from '../world/games';
import type { Sport } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { getWorld } from '../world/sports';
import { findTeam } from '../world/teams';
import type { Game, GameState, Points } from '../world/types';
import { toBaseballGameFields } from './baseballGame';
import { toBasketballGameFields } from './basketballGame';
import { toIsoTime } from './date';
import { teamLogo } from './team';

/**
 * Functions that return a game's sport-specific fields. Football games have goals, and games of other sports have a
 * score.
 */
const SPORT_FIELD_CREATORS: Record<Sport, (game: Game, state: GameState, points: Points) => object> = {
  [Sports.VexaloFootball]: (_, { moment }, { home, away }) => {
    return { TimeMin: Math.max(0, moment), HomeGoals: home, AwayGoals: away };
  },
  [Sports.VexaloBasketball]: (game, state, { home, away }) => {
    return { HomeScore: home, AwayScore: away, ...toBasketballGameFields(game, state) };
  },
  [Sports.VexaloBaseball]: (game, state, { home, away }) => {
    return { HomeScore: home, AwayScore: away, ...toBaseballGameFields(game, state) };
  },
};

export const toGameRow = (game: Game, now: number) => toGameRowInState(game, stateOf(game, now), now);

export const toGameRowInState = (game: Game, state: GameState, now: number): GameRow => {
  const competition = findLeague(game.competition);
  return {
    GameId: game.id,
    GameTime: toIsoTime(game.kickOff),
    Status: state.status,
    Period: state.period,
    HomeCode: findTeam(game.home).code,
    AwayCode: findTeam(game.away).code,
    HomeTeamId: game.home,
    AwayTeamId: game.away,
    CompDisplayName: competition.name,
    CompSlug: competition.slug,
    HasLineups: state.hasLineups,
    LastUpdate: toIsoTime(now),
    ...SPORT_FIELD_CREATORS[game.sport](game, state, getWorld(game.sport).points(game, state.moment)),
  };
};

export const toGameTeams = ({ home: homeId, away: awayId }: Game): GameTeamFields => {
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

export const toGameWithTeams = (game: Game, now: number) => ({ game: toGameRow(game, now), ...toGameTeams(game) });

/** Returns a football gameweek's games, keyed by team id. Each game is listed under its home team and its away team. */
export const toGamesByTeam = (games: readonly Game[], now: number) =>
  Object.fromEntries(
    games.flatMap((game) => {
      const record = toGameWithTeams(game, now);
      return [game.home, game.away].map((team) => [team, record]);
    }),
  );

/** Returns a game with camelCase field names, as used by the landing page and by score sheets. */
export const toGameLite = (game: Game, now: number) => {
  const [row, teams, points] = [toGameRow(game, now), toGameTeams(game), getGameScore(game, now)];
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
