import type { LineupBuilderSecondaryTabs } from '@/constants/lineupBuilder';
import type { DetailedScores, FootballCandidateRecord, PlayerScoreRecord } from '@/records/lineupBuilder';

/** Stands in for a player whose form is not known. */
export const DEFAULT_LINEUP_BUILDER_VX5_SCORE: Required<PlayerScoreRecord> = {
  average: -1,
  gamesPlayed: -1,
  median: -1,
  allAroundAverage: -1,
  decisiveScoreAverage: -1,
  gamesStarted: -1,
  actualGames: -1,
};

const SIDES = ['all', 'home', 'away'] as const;

/** A candidate's form over his last games: in all of them, else in those that the answer tells of. */
export const getPlayerVx5Score = (
  scores: DetailedScores | null,
  window: LineupBuilderSecondaryTabs,
  { card, player, player_team, next_game }: FootballCandidateRecord,
): PlayerScoreRecord => {
  const teams = scores?.[player.PlayerId]?.[card.Position ?? ''];
  const competition = next_game.CompSlug ?? '';
  const all = teams?.all;
  const own = teams?.[player_team.TeamId];
  const found = all
    ? [...SIDES.map((side) => all.all?.[side]), ...SIDES.map((side) => all[competition]?.[side])]
    : SIDES.flatMap((side) => [own?.all?.[side], own?.[competition]?.[side]]);
  return found.find(Boolean)?.[window] ?? DEFAULT_LINEUP_BUILDER_VX5_SCORE;
};
