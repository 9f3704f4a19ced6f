import type { LineupBuilderSecondaryTabs } from '@/constants/lineupBuilder';
import type { FormByPlayer, FootballCandidateRecord, PlayerFormRecord } from '@/records/lineupBuilder';

/** Placeholder for players without stats. */
export const DEFAULT_LINEUP_BUILDER_VX5_SCORE: Required<PlayerFormRecord> = {
  average: -1,
  gamesPlayed: -1,
  median: -1,
  allAroundAverage: -1,
  decisiveScoreAverage: -1,
  gamesStarted: -1,
  actualGames: -1,
};

const VENUES = ['all', 'home', 'away'] as const;

/**
 * Returns a candidate's stats over their last 5, 15 or 40 games, depending on the selected tab. Without stats for all
 * games, returns more specific ones, such as those for home games.
 */
export const getPlayerVx5Score = (
  scores: FormByPlayer | null,
  tab: LineupBuilderSecondaryTabs,
  { card, player, player_team, next_game }: FootballCandidateRecord,
): PlayerFormRecord => {
  const scoresByTeam = scores?.[player.PlayerId]?.[card.Position ?? ''];
  const competitionSlug = next_game.CompSlug ?? '';
  const allTeamsScores = scoresByTeam?.all;
  const currentTeamScores = scoresByTeam?.[player_team.TeamId];
  const statsByPriority = allTeamsScores
    ? [
        ...VENUES.map((venue) => allTeamsScores.all?.[venue]),
        ...VENUES.map((venue) => allTeamsScores[competitionSlug]?.[venue]),
      ]
    : VENUES.flatMap((venue) => [currentTeamScores?.all?.[venue], currentTeamScores?.[competitionSlug]?.[venue]]);
  return statsByPriority.find(Boolean)?.[tab] ?? DEFAULT_LINEUP_BUILDER_VX5_SCORE;
};
