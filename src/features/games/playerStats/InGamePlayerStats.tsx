import { GAME_LIVE_STATUSES, type GameStatus } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { useFresh } from '@/hooks/useFresh';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import type { FootballGameRecord, FootballPlayerStatsByGameRecord } from '@/records/games';
import { useGetPlayerMomentumQuery } from '@/store/games/footballPlayersStatsApi';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { isFootballPlayerStatsByGame, getFootballScoresByPosition, isWaitingForKickOff } from '@/utils/footballStats';
import { getLineupsOnce } from '@/utils/lineupIsLineupInfo';
import { AlignedInLineups } from './AlignedInLineups';
import { DetailedScoring } from './DetailedScoring';
import { FootballGameResult } from './FootballGameResult';
import { ScoringTile } from './ScoringTile';

interface InGamePlayerStatsProps {
  /** Where his card stands in the lineup that he was opened from. */
  cardPosition?: string;
  closeModal: () => void;
  game: FootballGameRecord;
  openList: () => void;
  playerStats: FootballPlayerStatsByGameRecord;
}

/** What a player did in a game that has begun, or is about to. */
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
  useFresh(refetch, GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, { when: isLive, isAsked: true });
  const lineups = getLineupsOnce(playerStats.lineups);
  const getTimeline = () => {
    if (currentData)
      return <FootballGameResult closeModal={closeModal} stats={playerStats} timeline={currentData.bars} />;
    if (isError && !isFetching) return <RequestFailure onRetry={() => void refetch()} />;
    return <ContainerSkeleton width={WIDTH_WITH_PADDING} height={180} />;
  };
  return (
    <>
      {isFootballPlayerStatsByGame(playerStats) && (
        <>
          <ScoringTileWrapper cardPosition={cardPosition} gameStatus={game.game.Status} stats={playerStats} />
          {getTimeline()}
        </>
      )}
      <DetailedScoring playerStats={playerStats} />
      {lineups.length > 0 && <AlignedInLineups lineups={lineups} playerStats={playerStats} onPress={openList} />}
    </>
  );
};

interface ScoringTileWrapperProps {
  /** Where the player stands in the lineup that he was opened from. */
  cardPosition?: string;
  gameStatus?: GameStatus;
  stats: FootballPlayerStatsByGameRecord;
}

/** A player's score, as it counts at the position of his card. */
const ScoringTileWrapper = ({ cardPosition, gameStatus, stats: record }: ScoringTileWrapperProps) => {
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
