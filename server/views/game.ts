import { pointsOf, stateOf, type Game } from '../world/games';
import { findLeague } from '../world/leagues';
import { findTeam } from '../world/teams';
import { isoTime } from './date';
import { teamLogo } from './team';

/** The game itself. Football counts goals, the others a score: the app reads either. */
export const gameRow = (game: Game, now: number) => {
  const { status, period, minute, hasLineups } = stateOf(game, now);
  const { home, away } = pointsOf(game, now);
  const competition = findLeague(game.competition);
  return {
    GameId: game.id,
    GameTime: isoTime(game.kickOff),
    Status: status,
    Period: period,
    TimeMin: Math.max(0, minute),
    HomeGoals: home,
    AwayGoals: away,
    HomeCode: findTeam(game.home).code,
    AwayCode: findTeam(game.away).code,
    HomeTeamId: game.home,
    AwayTeamId: game.away,
    CompDisplayName: competition.name,
    CompSlug: competition.slug,
    HasLineups: hasLineups,
    LastUpdate: isoTime(now),
  };
};

export const gameTeams = ({ home: homeId, away: awayId }: Game) => {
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
