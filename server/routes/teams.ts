import { HomeAwayOptions } from '@/constants/filters';
import type { TeamRosterEntryRecord } from '@/records/players';
import type { TeamOpponentRecord } from '@/records/teamPage';
import { serve, type Call } from '../core/route';
import { teamLogo } from '../views/team';
import { rosterEntry, teamGame, teamInfo } from '../views/teamPage';
import { squadOf } from '../world/squads';
import { playedGamesOf } from '../world/teamGames';
import { findTeam, opponentOf } from '../world/teams';

const roster = (call: Call) => {
  const groups: Record<string, TeamRosterEntryRecord[]> = {};
  for (const player of squadOf(findTeam(call.params.teamId), call.now))
    (groups[player.position] ??= []).push(rosterEntry(player, call));
  return { roster: groups };
};

const pastOpponents = ({ params, now }: Call): { pastOpponents: TeamOpponentRecord[] } => {
  const team = findTeam(params.teamId);
  const opponents = new Set(playedGamesOf(team, now).map((game) => opponentOf(game, team.id)));
  return {
    pastOpponents: [...opponents]
      .sort((a, b) => a.shortName.localeCompare(b.shortName))
      .map((one) => ({ teamId: one.id, displayName: one.shortName, pictureUrl: teamLogo(one) })),
  };
};

const pastGames = ({ params, query, page, now }: Call) => {
  const team = findTeam(params.teamId);
  const given = (name: string) => query.text(name).replace(/^all$/, '');
  const [place, league, opponent] = [given('homeAway'), given('leagueSlug'), given('opponentId')];
  const games = playedGamesOf(team, now).filter(
    ({ home, away, competition }) =>
      (!place || (home === team.id) === (place === HomeAwayOptions.Home)) &&
      (!league || competition === league) &&
      (!opponent || home === opponent || away === opponent),
  );
  return { games: page(games).map((game) => teamGame(team, game, now)) };
};

export default [
  serve('GET', 'GET_TEAM_INFO_ENDPOINT', '', ({ params, now }) =>
    teamInfo(findTeam(params.teamId), Number(params.period), now),
  ),
  serve('GET', 'GET_TEAM_ROSTER_ENDPOINT', '', roster),
  serve('GET', 'GET_TEAM_PAST_OPPONENTS_ENDPOINT', '', pastOpponents),
  serve('GET', 'GET_TEAM_PAST_GAMES_ENDPOINT', '', pastGames),
];
