import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import type { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { DEFAULT_ICON_WIDTH } from '@/theme/sizes';
import { getFootballScoresByPosition } from '@/utils/footballStats';
import { PlayerStatuses } from './PlayerInGameStatus';
import { ScoreColumns } from './ScoreColumns';

/** Whether the player is in the squad but hasn't played. */
export const getBenchFromFootballStats = ({ mins_played, OnGameSheet }: FootballPlayerGameStatsRecord) =>
  mins_played === 0 && OnGameSheet === true;

interface FootballGamePlayerScoresProps {
  stats: FootballPlayerGameStatsRecord;
  /** The position to show the scores for, or `null` for the general scores. */
  position: string | null;
  precisePosition: string;
  gameStatus?: GameStatus;
}

export const FootballGamePlayerScores = ({
  stats,
  position,
  precisePosition,
  gameStatus,
}: FootballGamePlayerScoresProps) => {
  const { vx5Score, decisiveScore, allAroundScore } = getFootballScoresByPosition(position, stats);
  const onBench = getBenchFromFootballStats(stats);
  const outOfGameSheet = !stats.OnGameSheet;
  const hasPlayed = (stats.mins_played ?? 0) > 0;
  return (
    <ScoreColumns
      left={<DsAvgScore small={false} score={hasPlayed ? decisiveScore : undefined} />}
      leftCaption="scores.decisive2"
      right={<AAAvgScore small={false} score={hasPlayed ? allAroundScore : undefined} />}
      rightCaption="scores.allAround2"
    >
      <GameScore
        score={vx5Score}
        sport={Sports.VexaloFootball}
        onBench={onBench}
        outOfGameSheet={outOfGameSheet}
        gameStatus={gameStatus}
      />
      <PlayerStatuses
        playerStats={stats}
        precisePosition={precisePosition}
        bench={onBench}
        outOfGameSheet={outOfGameSheet}
      />
    </ScoreColumns>
  );
};

export const FootballActionsIcons = ({
  stats,
  position,
}: Pick<FootballGamePlayerScoresProps, 'stats' | 'position'>) => (
  <AllDecisiveActions stats={stats} position={position ?? undefined} iconWidth={DEFAULT_ICON_WIDTH} />
);
