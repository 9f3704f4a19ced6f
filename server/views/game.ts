import { Sports } from '@/constants/sports';
import type { GameRow, TeamsOfGame } from '@/records/games';
import { stateOf } from '../world/games';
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
