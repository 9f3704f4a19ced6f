import type { GameWithTeams } from '@/records/games';
import type { TeamRecord } from '@/records/teams';

export const getTeamsFromGame = ({ game, ...teams }: GameWithTeams): TeamRecord[] =>
  [
    {
      TeamId: teams.away_team_id ?? game?.AwayTeamId ?? '',
      TeamName: teams.away_team,
      Code: teams.away_code ?? game?.AwayCode,
      PictureUrl: teams.away_team_logo,
    },
    {
      TeamId: teams.home_team_id ?? game?.HomeTeamId ?? '',
      TeamName: teams.home_team,
      Code: teams.home_code ?? game?.HomeCode,
      PictureUrl: teams.home_team_logo,
    },
  ].filter(({ TeamId }) => TeamId);

interface CamelCaseTeam {
  teamId: string;
  displayName?: string;
  shortName?: string;
  pictureUrl?: string;
  league?: string;
  international?: boolean;
}

/** Converts a team from a response with camelCase field names. */
export const getTeamFromCamelCase = (team: CamelCaseTeam): TeamRecord => ({
  TeamId: team.teamId,
  TeamName: team.displayName,
  ShortName: team.shortName,
  PictureUrl: team.pictureUrl,
  League: team.league,
  International: team.international,
});
