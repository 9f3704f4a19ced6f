import { GAME_LIVE_STATUSES, type GameStatus } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import type { FootballGameRecord, FootballPlayerStatsByGameRecord } from '@/records/games';
import { useGetPlayerMomentumQuery } from '@/store/games/footballPlayersStatsApi';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { getUniqueLineups } from '@/utils/alignedLineups';
import {
  isFootballPlayerStatsByGame,
  getFootballScoresByPosition,
  isStarterAwaitingKickoff,
} from '@/utils/footballStats';
import { AlignedInLineups } from './AlignedInLineups';
import { DetailedScoring } from './DetailedScoring';
import { FootballGameResult } from './FootballGameResult';
import { ScoringTile } from './ScoringTile';

interface InGamePlayerStatsProps {
  /** Position of the player's card in the lineup that the modal was opened from. */
  cardPosition?: string;
  closeModal: () => void;
  game: FootballGameRecord;
  openList: () => void;
  playerStats: FootballPlayerStatsByGameRecord;
}

/** A player's stats in a game that has started or whose lineups are out. */
export const InGamePlayerStats = ({
  cardPosition,
  closeModal,
  game,
  openList,
  playerStats,
}: InGamePlayerStatsProps) => {
  const { playerId } = playerStats;
  const { currentData, isError, isFetching, refetch } = useGetPlayerMomentumQuery({ gameId: game.id, playerId });
  const isLive = GAME_LIVE_STATUSES.includes(game.game.Status);
  useAutoRefresh(refetch, GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, { enabled: isLive, isFetched: true });
  const lineups = getUniqueLineups(playerStats.lineups);
  const renderTimeline = () => {
    if (currentData)
      return <FootballGameResult closeModal={closeModal} stats={playerStats} timeline={currentData.bars} />;
    if (isError && !isFetching) return <RequestErrorMessage onRetry={() => void refetch()} />;
    return <ContainerSkeleton width={WIDTH_WITH_PADDING} height={180} />;
  };
  return (
    <>
      {isFootballPlayerStatsByGame(playerStats) && (
        <>
          <ScoringTileWrapper cardPosition={cardPosition} gameStatus={game.game.Status} stats={playerStats} />
          {renderTimeline()}
        </>
      )}
      <DetailedScoring playerStats={playerStats} />
      {lineups.length > 0 && <AlignedInLineups lineups={lineups} playerStats={playerStats} onPress={openList} />}
    </>
  );
};

interface ScoringTileWrapperProps {
  cardPosition?: string;
  gameStatus?: GameStatus;
  stats: FootballPlayerStatsByGameRecord;
}

/** A player's score, calculated for the position of their card if the modal was opened from a lineup. */
const ScoringTileWrapper = ({ cardPosition, gameStatus, stats: playerStats }: ScoringTileWrapperProps) => {
  const { position, stats = {}, onBench, outOfGameSheet } = playerStats;
  const scores = getFootballScoresByPosition(cardPosition || position, stats);
  return (
    <ScoringTile
      {...scores}
      vx5Score={isStarterAwaitingKickoff(playerStats) ? undefined : scores.vx5Score}
      gameStatus={gameStatus}
      onBench={onBench}
      outOfGameSheet={outOfGameSheet}
      position={position}
      stats={stats}
    />
  );
};
