import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matchup } from '@/components/games/Matchup';
import { ScoringProjections } from '@/components/players/ScoringProjections';
import { PlayerVX5ScoreCard, VX5_SCORE_CARD_HEIGHT } from '@/components/scores/PlayerVX5ScoreCard';
import { MORE_STATS_TABS } from '@/constants/lineupBuilder';
import { useT } from '@/hooks/useT';
import { useTeamStatsRequest } from '@/hooks/useTeamStats';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TabItem } from '@/kit/lists/TabItem';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekOfSelectedLineup } from '@/store/lineupBuilder/selectedLineup';
import { initializePlayerStatsScores } from '@/store/playerPage/scores';
import {
  selectPlayerId,
  selectVX5ScoreDetailedStats,
  selectVX5ScoreLoading,
  selectVX5Stats,
} from '@/store/playerPage/selectors';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import type { MoreStatsRecord } from './formatMoreStats';

/** Tab with the matchup and projections for the player's next game. */
const MoreStatGW = ({ model }: { model: MoreStatsRecord }) => {
  // Players from the lineup builder have a card and use the lineup's gameweek. Players from the pick scores use the
  // gameweek selected in the gameweek center.
  const teamsStatsRequest = useTeamStatsRequest(
    useAppSelector(model.card ? selectGameweekOfSelectedLineup : selectGameweekCenterSelectedGameWeek),
  );
  // For players from the pick scores, the next game is unknown until the team stats have loaded.
  const isNextGameKnown = !!model.nextGame.GameId || !(teamsStatsRequest.isFetching || teamsStatsRequest.isError);
  return (
    <>
      <RequestResult
        request={teamsStatsRequest}
        hasData={isNextGameKnown}
        loading={<ContainerSkeleton height={VX5_SCORE_CARD_HEIGHT} width={WIDTH_WITH_PADDING} />}
      >
        <Matchup gameId={model.nextGame.GameId} isGameHome={model.isNextGameHome} request={teamsStatsRequest} />
      </RequestResult>
      <ScoringProjections
        hasGame={!!model.nextGame.GameId || !isNextGameKnown}
        oppScoreAdjusted={model.oppScoreAdjusted}
        oppScores={model.oppScores}
        pickScoreProps={model.pickScoreProps}
        positions={model.positions}
        projectedLineup={model.projectedLineup}
      />
    </>
  );
};

const L15Loading = () =>
  Array.from({ length: 4 }, (_, index) => (
    <ContainerSkeleton key={index} height={VX5_SCORE_CARD_HEIGHT} width={WIDTH_WITH_PADDING} />
  ));

interface MoreStatLast15Props {
  /** Identifies the player page whose state contains the games. */
  routeId: string;
  playerId: string;
  closeModal: () => void;
}

const MoreStatLast15 = ({ routeId, playerId, closeModal }: MoreStatLast15Props) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const { isFetching, refetch } = useGetPlayerInfoQuery({ playerId, routeId });
  const loadedPlayerId = useAppSelector((state) => selectPlayerId(state, routeId));
  const position = useAppSelector((state) => selectPlayerInfo(state, playerId)?.player.Position);
  const isLoading = useAppSelector((state) => selectVX5ScoreLoading(state, routeId) ?? isFetching);
  const hasLoadedStats = useAppSelector((state) => !!selectVX5ScoreDetailedStats(state, routeId));
  const gameStats = useAppSelector((state) => selectVX5Stats(state, routeId));
  const retry = () =>
    void (loadedPlayerId ? dispatch(initializePlayerStatsScores(routeId, loadedPlayerId)) : refetch());
  useEffect(() => {
    if (loadedPlayerId) void dispatch(initializePlayerStatsScores(routeId, loadedPlayerId));
  }, [dispatch, loadedPlayerId, routeId]);
  if (gameStats.length) {
    return gameStats.map((stats, index) => (
      <PlayerVX5ScoreCard
        key={stats.game?.GameId ?? index}
        position={position}
        routeId={routeId}
        stats={stats}
        closeSheet={closeModal}
      />
    ));
  }
  if (isLoading) return <L15Loading />;
  if (!hasLoadedStats) return <RequestErrorMessage onRetry={retry} />;
  return <SmallEmptyState withMarginTop={false} icon="whistle" text={t('gwCenter.emptyStates.noGames')} />;
};

const TABS = [
  { tab: MORE_STATS_TABS.GW, title: 'lineupBuilder.moreStats.tabs.gw' },
  { tab: MORE_STATS_TABS.Scoring, title: 'lineupBuilder.moreStats.tabs.l15' },
] as const;

interface MoreStatsBodyProps {
  model: MoreStatsRecord;
  routeId: string;
  closeModal: () => void;
}

/** Tabs with the projections for a player's next game and the scores of their latest games. */
export const MoreStatsBody = ({ model, routeId, closeModal }: MoreStatsBodyProps) => {
  const t = useT();
  const [selectedTab, setSelectedTab] = useState<MORE_STATS_TABS>(MORE_STATS_TABS.GW);
  return (
    <>
      <ThemedView role="tablist" backgroundColorRef="surface" borderColorRef="outlineVariant" style={styles.tabs}>
        {TABS.map(({ tab, title }) => (
          <View key={tab} style={styles.tab}>
            <TabItem label={t(title)} active={tab === selectedTab} onPress={() => setSelectedTab(tab)} />
          </View>
        ))}
      </ThemedView>
      <View style={styles.body}>
        {selectedTab === MORE_STATS_TABS.GW ? (
          <MoreStatGW model={model} />
        ) : (
          <MoreStatLast15 routeId={routeId} playerId={model.player.PlayerId} closeModal={closeModal} />
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: 1, flexDirection: 'row', gap: SPACING.s },
  tab: { flex: 1 },
  body: { alignSelf: 'center', gap: SPACING.m, paddingVertical: SPACING.m, width: WIDTH_WITH_PADDING },
});
