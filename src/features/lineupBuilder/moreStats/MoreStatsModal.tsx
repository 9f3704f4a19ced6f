import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { LINK_TO_PLAYER_HEIGHT, LinkToPlayerPage } from '@/components/players/LinkToPlayerPage';
import { Sports } from '@/constants/sports';
import { useAnimatedGraphicHeader } from '@/hooks/useAnimatedGraphicHeader';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { MainParamList, ScreenProps } from '@/navigation/routeParameters';
import { useGetPickScoreExtraDataQuery } from '@/store/analysis/pickScoreExtraDataApi';
import { selectGameOfTeam } from '@/store/analysis/pickScoresSelectors';
import { selectPlayerOppScore, selectPlayerVx5ScoreL40 } from '@/store/lineupBuilder/candidateScores';
import { selectFootballCandidateByCardId } from '@/store/lineupBuilder/footballCandidates';
import { openPlayerPageFromCache } from '@/store/playerPage/operations';
import { removePlayerStatsPage } from '@/store/playerPage/playerStatsPageSlice';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { formatPickScoreForMoreStatsModal, formatCandidateForMoreStats, type MoreStatsRecord } from './formatMoreStats';
import { MoreStatsBody } from './MoreStatsBody';
import { MoreStatsHeaderLineupBuilder } from './MoreStatsHeaderLineupBuilder';
import { MoreStatsHeaderPickScore } from './MoreStatsHeaderPickScore';

type MoreStatsParams = MainParamList['MoreStatsModal'];

/**
 * Returns the stats that a candidate had when the bottom sheet was opened, because the candidate may disappear from the
 * list behind it.
 */
const useInitialCandidateStats = (cardId = '') => {
  const candidate = useAppSelector((state) => selectFootballCandidateByCardId(state, cardId));
  const form = useAppSelector((state) => candidate && selectPlayerVx5ScoreL40(state, candidate));
  const oppScores = useAppSelector((state) => selectPlayerOppScore(state, candidate));
  const [initialStats] = useState(candidate && form && formatCandidateForMoreStats(candidate, form, oppScores));
  return initialStats;
};

const usePickScoreStats = ({ competitionsEligibleIds, gameweekId = '', pickScore }: MoreStatsParams) => {
  const nextGame = useAppSelector((state) => selectGameOfTeam(state, pickScore?.teamId));
  const { data, isError, isFetching, refetch } = useGetPickScoreExtraDataQuery(
    pickScore && competitionsEligibleIds
      ? {
          competitionsEligibleIds,
          gameweekId,
          playerId: pickScore.player.PlayerId,
          playerPosition: pickScore.player.Position ?? '',
        }
      : skipToken,
  );
  const model = pickScore && data ? formatPickScoreForMoreStatsModal(pickScore, nextGame, data) : undefined;
  return { model, hasFailed: isError && !isFetching, retry: () => void refetch() };
};

/**
 * Keeps a player page's state in the store while the bottom sheet is open, because the tab with the latest games needs
 * it. Returns the page's route id.
 */
const usePlayerPageRouteId = (playerId: string) => {
  const dispatch = useAppDispatch();
  const routeId = `SelectedPlayer-${playerId}`;
  useLayoutEffect(() => {
    if (playerId) dispatch(openPlayerPageFromCache({ playerId, routeId }));
  }, [dispatch, playerId, routeId]);
  useGetPlayerInfoQuery(playerId ? { playerId, routeId } : skipToken);
  useEffect(() => () => void dispatch(removePlayerStatsPage(routeId)), [dispatch, routeId]);
  return routeId;
};

const MoreStatsSkeleton = () => (
  <View style={styles.skeleton}>
    <ContainerSkeleton height={330} width={layout.width} />
    <View style={styles.skeletonTabs}>
      <ContainerSkeleton height={16} width={layout.width * 0.3} />
      <ContainerSkeleton height={16} width={layout.width * 0.3} />
    </View>
    <ContainerSkeleton height={195} width={WIDTH_WITH_PADDING} />
    <ContainerSkeleton height={195} width={WIDTH_WITH_PADDING} />
  </View>
);

interface TopBarProps {
  closeModal: () => void;
  model: MoreStatsRecord;
  opacityAnimStyle: AnimatedStyle<ViewStyle>;
}

const TopBarLineupBuilder = ({ model, ...topBarProps }: TopBarProps) => (
  <GraphicSheetTopBar {...topBarProps} title={model.player.DisplayName ?? ''} />
);

const TopBarPickScore = ({ model: { player }, ...topBarProps }: TopBarProps) => (
  <GraphicSheetTopBar {...topBarProps} title={player.DisplayName ?? ''}>
    <FavoritePlayerIndicator
      mono
      playerId={player.PlayerId}
      playerName={player.DisplayName ?? ''}
      sport={Sports.VexaloFootball}
    />
  </GraphicSheetTopBar>
);

const MoreStatsMainComponent = ({ closeModal, ...params }: MoreStatsParams & { closeModal: () => void }) => {
  const candidate = useInitialCandidateStats(params.cardId);
  const { model: pickScoreModel, hasFailed, retry } = usePickScoreStats(params);
  const model = candidate ?? pickScoreModel;
  const routeId = usePlayerPageRouteId(model?.player.PlayerId ?? '');
  const { scrollRef, opacityAnimStyle } = useAnimatedGraphicHeader();
  if (!model && hasFailed) {
    return (
      <>
        <BottomSheetHeader title={params.pickScore?.player.DisplayName} closeBottomSheet={closeModal} />
        <RequestErrorMessage onRetry={retry} />
      </>
    );
  }
  if (!model) return <MoreStatsSkeleton />;
  const [TopBar, Header] = params.isLineupBuilder
    ? [TopBarLineupBuilder, MoreStatsHeaderLineupBuilder]
    : [TopBarPickScore, MoreStatsHeaderPickScore];
  return (
    <View style={styles.page}>
      <SheetScrollView ref={scrollRef} stickyHeaderIndices={[0]} extraFooterHeight={LINK_TO_PLAYER_HEIGHT}>
        <TopBar closeModal={closeModal} model={model} opacityAnimStyle={opacityAnimStyle} />
        <Header model={model} />
        <MoreStatsBody model={model} routeId={routeId} closeModal={closeModal} />
      </SheetScrollView>
      <LinkToPlayerPage playerId={model.player.PlayerId} onPress={closeModal} />
    </View>
  );
};

/** Bottom sheet with a football player's stats and projections before a gameweek. */
export const MoreStatsModal = ({ route }: ScreenProps<'MoreStatsModal'>) => {
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surface',
    enableDynamicSizing: false,
    noHandle: true,
  });
  return (
    <BottomSheet>
      <MoreStatsMainComponent {...route.params} closeModal={closeBottomSheet} />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  skeleton: { alignItems: 'center', borderRadius: BORDER_RADIUS.medium, gap: SPACING.xxl, overflow: 'hidden' },
  skeletonTabs: { flexDirection: 'row', justifyContent: 'space-around', width: '100%' },
});
