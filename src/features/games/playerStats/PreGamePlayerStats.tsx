import { skipToken } from '@reduxjs/toolkit/query';
import { View } from 'react-native';
import { Matchup } from '@/components/games/Matchup';
import { ScoringProjections } from '@/components/players/ScoringProjections';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { Body } from '@/kit/text/Body';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { useGetPlayerStatsQuery } from '@/store/games/footballPlayersStatsApi';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { getUniqueLineups } from '@/utils/alignedLineups';
import { AlignedInLineups } from './AlignedInLineups';
import { CardsOwnedCarousel } from './CardsOwnedCarousel';
import { PlayerData } from './PlayerData';
import { ScoringTile } from './ScoringTile';

interface PreGamePlayerStatsProps {
  /** Empty if the player has no game in the gameweek. */
  gameId: string;
  playerId: string;
  openList: () => void;
  playerStats?: FootballPlayerStatsByGameRecord;
}

/** Shows a preview of the player's game, and the lineups or cards with this player. */
export const PreGamePlayerStats = ({ gameId, playerId, openList, playerStats }: PreGamePlayerStatsProps) => {
  const lineups = getUniqueLineups(playerStats?.lineups);
  return (
    <>
      {gameId ? <GamePreview gameId={gameId} playerId={playerId} /> : <NoGameThisGameweek />}
      {playerStats && lineups.length > 0 ? (
        <AlignedInLineups lineups={lineups} playerStats={playerStats} onPress={openList} />
      ) : (
        <CardsOwnedCarousel playerId={playerId} />
      )}
    </>
  );
};

/** Heights of the loaded sections, used for their skeletons. */
const SKELETON_HEIGHTS = [208, 244, 229];

const GamePreview = ({ gameId, playerId }: { gameId: string; playerId: string }) => {
  const { data, isError, isFetching, refetch } = useGetPlayerStatsQuery(playerId ? { gameId, playerId } : skipToken);
  if (!data) {
    return isError && !isFetching ? (
      <RequestErrorMessage onRetry={() => void refetch()} />
    ) : (
      SKELETON_HEIGHTS.map((height) => <ContainerSkeleton key={height} width={WIDTH_WITH_PADDING} height={height} />)
    );
  }
  const { odds, pickscore, projection } = data;
  return (
    <>
      <Matchup gameId={gameId} odds={odds} />
      <ScoringProjections
        hasGame
        pickScoreProps={pickscore}
        oppScoreAdjusted={pickscore?.oppScore}
        projectedLineup={projection}
      />
      <PlayerData sheet={data} />
    </>
  );
};

const NoGameThisGameweek = () => {
  const t = useT();
  return (
    <>
      <ScoringTile vx5Score={0} decisiveScore={0} allAroundScore={0} />
      <View style={{ alignItems: 'center', gap: SPACING.s, paddingVertical: SPACING.l }}>
        <Icon name="Cancel" colorRef="onSurfaceVariant" />
        <Body colorRef="onSurfaceVariant">{t('emptyStates.noGameThisGameweek')}</Body>
      </View>
    </>
  );
};
