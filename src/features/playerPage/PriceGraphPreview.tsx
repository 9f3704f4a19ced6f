import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PriceGraphLegend } from '@/components/priceGraph/PriceGraphLegend';
import { PriceGraphScatter } from '@/components/priceGraph/PriceGraphScatter';
import { PriceGraphTitle } from '@/components/priceGraph/PriceGraphTitle';
import { PriceGraphPreviewHeader } from '@/components/priceGraph/TimeFramesBoxes';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayerId, selectSafePriceCurrency, selectSafePriceScarcity } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { getPlayerPriceGraphData, refreshPriceGraph } from '@/store/priceGraph/operations';
import { setPriceGraph } from '@/store/priceGraph/priceGraphSlice';
import { selectPriceGraphScarcity } from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PLAYER_STATS_CARD_BORDER_RADIUS } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';

/** Roughly the size of most titles. */
const TITLE_SKELETON_SIZE = { width: 200, height: 16 };

/** Small price graph on a player's page. It initially shows the last month. */
export const PriceGraphPreview = ({ routeId }: { routeId: string }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const player = useAppSelector((state) => selectPlayerInfo(state, playerId)?.player);
  const isPlayerLoaded = !!player;
  const playerName = player?.DisplayName ?? '';
  const currency = useAppSelector((state) => selectSafePriceCurrency(state, routeId));
  const scarcity = useAppSelector((state) => selectSafePriceScarcity(state, routeId));
  // The graph is set up only once, because the filters update it afterwards.
  const isGraphSetUp = useRef(false);
  useEffect(() => {
    if (isGraphSetUp.current || !isPlayerLoaded) return;
    isGraphSetUp.current = true;
    dispatch(setPriceGraph({ id: routeId, playerId, playerName, currency, scarcity }));
    void dispatch(getPlayerPriceGraphData({ routeId }));
  }, [currency, dispatch, isPlayerLoaded, playerId, playerName, routeId, scarcity]);
  useRefreshWhenStale(() => dispatch(refreshPriceGraph(routeId)));
  // Scarcity of the displayed prices. `scarcity` can differ if the user has changed their favorite scarcity since.
  const displayedScarcity = useAppSelector((state) => selectPriceGraphScarcity(state, routeId));
  const title = capitalize(translate('playerPage.priceTab.priceGraph'));
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <ScreenSectionTitle withTopMargin={false} label={title} />
        <IconButton
          small
          dim
          icon="OpenInFull"
          closed={['bottom']}
          label={title}
          disabled={!isPlayerLoaded}
          onPress={() => push('PriceGraph', { routeId })}
        />
      </View>
      <View aria-hidden={!isPlayerLoaded} style={!isPlayerLoaded && styles.hidden}>
        <PriceGraphPreviewHeader routeId={routeId} />
      </View>
      <ThemedView style={styles.card}>
        <View style={styles.cardTitle}>
          {isPlayerLoaded ? (
            <PriceGraphTitle playerName={playerName} routeId={routeId} />
          ) : (
            <ContainerSkeleton width={TITLE_SKELETON_SIZE.width} height={TITLE_SKELETON_SIZE.height} />
          )}
        </View>
        <PriceGraphScatter routeId={routeId} scarcity={displayedScarcity} />
        <PriceGraphLegend routeId={routeId} scarcity={displayedScarcity} />
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingHorizontal: MAIN_CONTAINER_PADDING, width: '100%' },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', marginBottom: SPACING.s },
  hidden: { opacity: 0, pointerEvents: 'none' }, // keeps its space, so the layout doesn't shift
  card: { borderRadius: PLAYER_STATS_CARD_BORDER_RADIUS, overflow: 'hidden' },
  cardTitle: { alignItems: 'center', marginVertical: SPACING.m },
});
