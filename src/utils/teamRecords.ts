import type { GameWithTeams } from '@/records/games';
import type { TeamRecord } from '@/records/teams';

/** What a game tells of its two teams. */
export const getTeamsOfGame = ({ game, ...row }: GameWithTeams): TeamRecord[] =>
  [
    {
      TeamId: row.away_team_id ?? game?.AwayTeamId ?? '',
      TeamName: row.away_team,
      Code: row.away_code ?? game?.AwayCode,
      PictureUrl: row.away_team_logo,
    },
    {
      TeamId: row.home_team_id ?? game?.HomeTeamId ?? '',
      TeamName: row.home_team,
      Code: row.home_code ?? game?.HomeCode,
      PictureUrl: row.home_team_logo,
    },
  ].filter(({ TeamId }) => TeamId);

interface TeamLite {
  teamId: string;
  displayName?: string;
  shortName?: string;
  pictureUrl?: string;
  league?: string;
  international?: boolean;
}

/** Some answers name the fields of a team otherwise. */
export const getTeamFromLite = (team: TeamLite): TeamRecord => ({
  TeamId: team.teamId,
  TeamName: team.displayName,
  ShortName: team.shortName,
  PictureUrl: team.pictureUrl,
  League: team.league,
  International: team.international,
});
