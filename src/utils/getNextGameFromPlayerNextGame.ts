import type { NextGameTileRecord } from '@/records/games';
import type { PlayerNextGameRow } from '@/records/playerPage';

/** Converts a player's upcoming game to the format that `NextGameTile` expects. */
export const getNextGameFromPlayerNextGame = (row: PlayerNextGameRow): NextGameTileRecord => ({
  ...row,
  vexaloGwNumber: row.gw_number,
  matchupLabel: row.matchup_label,
  matchupScore: row.matchup_score,
  currentId: row.current_id,
  currentName: row.current_name,
  currentLogo: row.current_logo,
  opponentId: row.opponent_id,
  opponentName: row.opponent_name,
  opponentLogo: row.opponent_logo,
});
