import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matchup } from '@/components/games/Matchup';
import { ScoringProjections } from '@/components/players/ScoringProjections';
import { PlayerVX5ScoreCard, VX5_SCORE_CARD_HEIGHT } from '@/components/scores/PlayerVX5ScoreCard';
import { MORE_STATS_TABS } from '@/constants/lineupBuilder';
import { useTeamsStats } from '@/hooks/useTeamsStats';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TAB_ITEM_HEIGHT, TabItem } from '@/kit/lists/TabItem';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekOfLineup } from '@/store/lineupBuilder/selectedLineup';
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

/** The game that he is about to play. */
const MoreStatGW = ({ model }: { model: MoreStatsRecord }) => {
  // Only a candidate for a lineup has a card.
  const request = useTeamsStats(
    useAppSelector(model.card ? selectGameweekOfLineup : selectGameweekCenterSelectedGameWeek),
  );
  // The pick scores leave it to the odds to tell whom a club plays.
  const isTold = !!model.nextGame.GameId || !(request.isFetching || request.isError);
  return (
    <>
      <Answer
        to={request}
        isThere={isTold}
        waiting={<ContainerSkeleton height={VX5_SCORE_CARD_HEIGHT} width={WIDTH_WITH_PADDING} />}
      >
        <Matchup gameId={model.nextGame.GameId} isGameHome={model.isNextGameHome} request={request} />
      </Answer>
      <ScoringProjections
        hasGame={!!model.nextGame.GameId || !isTold}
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
  Array.from({ length: 4 }, (_, i) => (
    <ContainerSkeleton key={i} height={VX5_SCORE_CARD_HEIGHT} width={WIDTH_WITH_PADDING} />
  ));

interface MoreStatLast15Props {
  /** The player page whose state holds the games. */
  routeId: string;
  playerId: string;
  closeModal: () => void;
}

const MoreStatLast15 = ({ routeId, playerId, closeModal }: MoreStatLast15Props) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const { isFetching, refetch } = useGetPlayerInfoQuery({ playerId, routeId });
  const openId = useAppSelector((state) => selectPlayerId(state, routeId));
  const position = useAppSelector((state) => selectPlayerInfo(state, playerId)?.player.Position);
  const isLoading = useAppSelector((state) => selectVX5ScoreLoading(state, routeId) ?? isFetching);
  const hasAnswer = useAppSelector((state) => !!selectVX5ScoreDetailedStats(state, routeId));
  const games = useAppSelector((state) => selectVX5Stats(state, routeId));
  const ask = () => void (openId ? dispatch(initializePlayerStatsScores(routeId, openId)) : refetch());
  useEffect(() => {
    if (openId) void dispatch(initializePlayerStatsScores(routeId, openId));
  }, [dispatch, openId, routeId]);
  if (games.length) {
    return games.map((stats, index) => (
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
  if (!hasAnswer) return <RequestFailure onRetry={ask} />;
  return <SmallEmptyState withMarginTop={false} icon="whistle" text={write('gwCenter.emptyStates.noGames')} />;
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

/** What is expected of a player, and what he did of late. */
export const MoreStatsBody = ({ model, routeId, closeModal }: MoreStatsBodyProps) => {
  const write = useWrite();
  const [shown, setShown] = useState<MORE_STATS_TABS>(MORE_STATS_TABS.GW);
  return (
    <>
      <ThemedView role="tablist" backgroundColorRef="surface" style={styles.tabs}>
        {TABS.map(({ tab, title }) => (
          <View key={tab} style={styles.tab}>
            <TabItem label={write(title)} active={tab === shown} onPress={() => setShown(tab)} />
          </View>
        ))}
      </ThemedView>
      <View style={styles.body}>
        {shown === MORE_STATS_TABS.GW ? (
          <MoreStatGW model={model} />
        ) : (
          <MoreStatLast15 routeId={routeId} playerId={model.player.PlayerId} closeModal={closeModal} />
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: SPACING.s, height: TAB_ITEM_HEIGHT },
  tab: { flex: 1 },
  body: { alignSelf: 'center', gap: SPACING.m, paddingVertical: SPACING.m, width: WIDTH_WITH_PADDING },
});
