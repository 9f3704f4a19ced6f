import type { DetailedScores, PlayerBreakdownRecord, PlayerScoreRecord } from '@/records/lineupBuilder';

/** Stands in for a player whose form is not known. */
export const DEFAULT_LINEUP_BUILDER_VX5_SCORE: PlayerScoreRecord = { average: -1, gamesPlayed: -1 };

const SIDES = ['all', 'home', 'away'] as const;

/** A candidate's form over his last 5 or 15 games: in all of them, else in those that the answer tells of. */
export const getPlayerVx5Score = (
  scores: DetailedScores | null,
  window: 'l5' | 'l15' | 'l40',
  { card, player, player_team, next_game }: PlayerBreakdownRecord,
): PlayerScoreRecord => {
  const teams = scores?.[player.PlayerId]?.[card.Position];
  const competition = next_game.CompSlug ?? '';
  const all = teams?.all;
  const own = teams?.[player_team.TeamId];
  const found = all
    ? [...SIDES.map((side) => all.all?.[side]), ...SIDES.map((side) => all[competition]?.[side])]
    : SIDES.flatMap((side) => [own?.all?.[side], own?.[competition]?.[side]]);
  return found.find(Boolean)?.[window] ?? DEFAULT_LINEUP_BUILDER_VX5_SCORE;
};
