import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useStandingsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useMiddleRow } from '@/kit/lists/useMiddleRow';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { RequestStatus } from '@/store/requestStatus';
import { SPACING } from '@/theme/sizes';

interface AnalysisListProps<Row> extends Pick<
  FlashListProps<Row>,
  | 'keyExtractor'
  | 'renderItem'
  | 'extraData'
  | 'ListHeaderComponent'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'refreshControl'
> {
  rows: readonly Row[];
  /** Status of the request that loads the list. */
  status: RequestStatus;
  /** The user's current search, filters or sort order. The list scrolls to the top whenever it changes. */
  scrollToTopTrigger?: unknown;
  /** Fetches the list. Also fetches more rows if `loadMore` isn't set. */
  load: () => void;
  loading: ReactElement;
  /** Status of the request that loads more rows. */
  loadMoreStatus?: RequestStatus;
  loadMore?: () => void;
  /**
   * Identifies a list whose data changes during games. If set, `update` runs regularly, see `useStandingsAutoRefresh`.
   */
  autoRefreshKey?: string;
  update?: (isAtTop: () => boolean, getVisibleRow: () => Row | undefined) => unknown;
  /** Whether the gameweek has no data for this list. The empty state is then shown without waiting for a request. */
  hasNoData?: boolean;
  /** Whether the empty state suggests changing the filter for the user's own players. */
  isOwnPlayersOnly?: boolean;
  emptyIcon?: 'vexaloCard' | 'whistle';
  /** Receives the scroll offset, so that the header above the list can be animated. */
  scrollY?: SharedValue<number>;
}

const Separator = () => <View style={styles.separator} />;

/** The list of an analysis page, with its loading, error and empty states. */
export const AnalysisList = <Row,>({
  rows,
  status,
  scrollToTopTrigger,
  load,
  loading,
  loadMoreStatus,
  loadMore = load,
  autoRefreshKey = '',
  update,
  hasNoData = false,
  isOwnPlayersOnly = false,
  emptyIcon,
  scrollY,
  ...listProps
}: AnalysisListProps<Row>) => {
  const t = useT();
  const ref = useRef<FlashListRef<Row>>(null);
  const { modifyScrollY, isAtTop } = useScrollToTopBeforeDefault(ref);
  useScrollToTopOnChange([scrollToTopTrigger, !rows.length], ref);
  const middleRow = useMiddleRow(ref);
  const refresh = () => update?.(isAtTop, () => rows[middleRow.getMiddleIndex()]);
  // If several pages are loaded, scrolling to other rows triggers a refresh, because these rows may be outdated.
  const visibleSection = rows.length > IMPACT_PLAYERS_DISPLAYED_BATCH && middleRow.sectionIndex;
  useStandingsAutoRefresh(refresh, autoRefreshKey && `${autoRefreshKey} ${visibleSection}`);
  useRefreshWhenStale(load, !autoRefreshKey);
  const getEmptyState = () => {
    if (!hasNoData && (status === 'idle' || status === 'pending')) return loading;
    if (!hasNoData && status === 'failed') return <RequestErrorMessage onRetry={load} />;
    const explanation = `${t('gwCenter.filters.myPlayers')}\n${t('gwCenter.pickScore.noDataDesc')}`;
    const subText = isOwnPlayersOnly && !hasNoData ? explanation : undefined;
    return <SmallEmptyState icon={emptyIcon} text={t('gwCenter.emptyStates.noPlayers')} subText={subText} />;
  };
  const getFooter = () => {
    if (!rows.length) return null;
    if (loadMoreStatus === 'pending') return <View style={styles.loadingMore}>{loading}</View>;
    return loadMoreStatus === 'failed' ? <RequestErrorMessage onRetry={loadMore} /> : null;
  };
  return (
    <LongList
      {...listProps}
      ref={ref}
      data={rows}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={getEmptyState()}
      ListFooterComponent={getFooter()}
      bounces={!!listProps.refreshControl}
      scrollEnabled={rows.length > 0}
      showsVerticalScrollIndicator={false}
      renderScrollComponent={animateHeaderOnScroll(scrollY)}
      onScroll={({ nativeEvent }) => {
        if (rows.length) middleRow.updateSection();
        if (modifyScrollY(nativeEvent.contentOffset.y)) refresh();
      }}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.s },
  loadingMore: { paddingTop: SPACING.s },
  content: { paddingBottom: SPACING.l },
});
