import { HomeAwayOptions } from '@/constants/filters';
import type { TeamOpponentRecord } from '@/records/teamPage';
import { groupBy } from '../core/groups';
import { serve, type HandlerContext } from '../core/route';
import { teamLogo } from '../views/team';
import { toTeamRosterEntry, toTeamGame, teamInfo } from '../views/teamPage';
import { squadOf } from '../world/squads';
import { playedGamesOf } from '../world/teamGames';
import { findTeam, opponentOf } from '../world/teams';

const getRoster = (context: HandlerContext) => {
  const squad = squadOf(findTeam(context.params.teamId), context.now);
  return {
    roster: Object.fromEntries(groupBy(squad.map((player) => [player.position, toTeamRosterEntry(player, context)]))),
  };
};

const pastOpponents = ({ params, now }: HandlerContext): { pastOpponents: TeamOpponentRecord[] } => {
  const team = findTeam(params.teamId);
  const opponents = new Set(playedGamesOf(team, now).map((game) => opponentOf(game, team.id)));
  return {
    pastOpponents: [...opponents]
      .sort((a, b) => a.shortName.localeCompare(b.shortName))
      .map((opponent) => ({ teamId: opponent.id, displayName: opponent.shortName, pictureUrl: teamLogo(opponent) })),
  };
};

const pastGames = ({ params, query, page, now }: HandlerContext) => {
  const team = findTeam(params.teamId);
  const readFilter = (name: string) => query.text(name).replace(/^all$/, '');
  const [location, league, opponent] = [readFilter('homeAway'), readFilter('leagueSlug'), readFilter('opponentId')];
  const games = playedGamesOf(team, now).filter(
    ({ home, away, competition }) =>
      (!location || (home === team.id) === (location === HomeAwayOptions.Home)) &&
      (!league || competition === league) &&
      (!opponent || home === opponent || away === opponent),
  );
  return { games: page(games).map((game) => toTeamGame(team, game, now)) };
};

export default [
  serve('GET', 'GET_TEAM_INFO_ENDPOINT', '', ({ params, now }) =>
    teamInfo(findTeam(params.teamId), Number(params.period), now),
  ),
  serve('GET', 'GET_TEAM_ROSTER_ENDPOINT', '', getRoster),
  serve('GET', 'GET_TEAM_PAST_OPPONENTS_ENDPOINT', '', pastOpponents),
  serve('GET', 'GET_TEAM_PAST_GAMES_ENDPOINT', '', pastGames),
];
