import type { GameStatus } from '@/constants/games';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { getFootballScoresByPosition, isWaitingForKickOff } from '@/utils/footballStats';
import { ScoringTile } from './ScoringTile';

export interface ScoringTileWrapperProps {
  /** Where the player stands in the lineup that he was opened from. */
  cardPosition?: string;
  gameStatus?: GameStatus;
  stats: FootballPlayerStatsByGameRecord;
}

/** A player's score, as it counts at the position of his card. */
export const ScoringTileWrapper = ({ cardPosition, gameStatus, stats: record }: ScoringTileWrapperProps) => {
  const { position, stats = {}, onBench, outOfGameSheet } = record;
  const scores = getFootballScoresByPosition(cardPosition || position, stats);
  return (
    <ScoringTile
      {...scores}
      vx5Score={isWaitingForKickOff(record) ? undefined : scores.vx5Score}
      gameStatus={gameStatus}
      onBench={onBench}
      outOfGameSheet={outOfGameSheet}
      position={position}
      stats={stats}
    />
  );
};
