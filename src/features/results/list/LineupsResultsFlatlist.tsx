import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { LineupsRewardSkeleton } from '@/features/results/rewards/LineupsRewardSkeleton';
import { LineupsRewardsWrapper } from '@/features/results/rewards/LineupsRewardsWrapper';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useTranslate } from '@/hooks/useTranslate';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { isBrowser } from '@/platform/operatingSystem';
import { selectGameweekCenterSelectedGameWeekId, selectLineupToShare } from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupToShare } from '@/store/gameweeks/gameweekCenterSlice';
import {
  selectFootballLineupsSortOrder,
  selectLineupResults,
  selectLineupResultsData,
} from '@/store/results/lineupsSelectors';
import type { LineupsResultsRow } from '@/store/results/resultsRows';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LINEUP_SUMMARY_SEPARATOR_HEIGHT } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { LineupSectionHeader } from './LineupSectionHeader';
import { LineupsLoadingSkeleton } from './skeletons';
import { SummaryNotExpanded } from './SummaryNotExpanded';
import type { LineupsOwnerProps, SummaryTileProps } from './useSummaryTileProps';

export interface LineupsResultsFlatlistProps extends LineupsOwnerProps {
  /** Row that summarizes a lineup or month-long league. `FullLineup` shows a lineup with its cards. */
  Tile: ComponentType<SummaryTileProps>;
  FullLineup: ComponentType<FullLineupProps>;
  loading: boolean;
  /** Whether the request failed and there is no usable response. */
  failed: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  /** Height of the part of a header that covers the top of the list and scrolls with it. */
  topOffset?: number;
  gameweekCenterScrollY?: SharedValue<number>;
}

const getRowKey = (row: LineupsResultsRow) =>
  typeof row === 'string' ? row : row.type + ('lineupId' in row ? row.lineupId : '');
const getRowType = (row: LineupsResultsRow) => {
  if (typeof row === 'string') return 'sectionHeader';
  if (row.type === 'fullLineup') return row.type;
  return 'lineups' in row ? 'summaryNotExpanded' : 'summary';
};

/** Lists up to this length are rendered completely, so that nothing is left to render while scrolling. */
const MAX_FULLY_RENDERED_ROWS = 20;
const UNLIMITED_DRAW_DISTANCE = 100_000;
/** FlashList's default, set explicitly because `undefined` would keep the previous value. */
const DEFAULT_DRAW_DISTANCE = isBrowser ? 500 : 250;

const RowSeparator = () => <View style={styles.separator} />;

/**
 * A manager's lineups in the selected gameweek, with their rewards. The list begins with a summary, followed by the
 * lineups with their cards.
 */
export const LineupsResultsFlatlist = (props: LineupsResultsFlatlistProps) => {
  // Rendering all cards takes a moment, so the page first opens with placeholders.
  const hasPageOpened = useFrameDelayedValue(true, false);
  return hasPageOpened ? (
    <LineupsList {...props} />
  ) : (
    <View style={{ paddingTop: props.topOffset }}>
      <LineupsRewardSkeleton />
      <LineupsLoadingSkeleton />
    </View>
  );
};

const LineupsList = ({
  Tile,
  FullLineup,
  loading,
  failed,
  refreshing,
  onRefresh,
  topOffset = 0,
  gameweekCenterScrollY,
  ...managerProps
}: LineupsResultsFlatlistProps) => {
  const translate = useTranslate();
  const { managerSlug, isUserLineups } = managerProps;
  const rows = useAppSelector((state) => selectLineupResultsData(state, managerSlug, isUserLineups));
  const hasResponse = useAppSelector((state) => selectLineupResults(state, managerSlug) !== undefined);
  const listRef = useRef<FlashListRef<LineupsResultsRow>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(listRef);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  useScrollToTopOnChange([gameweekId, useAppSelector(selectFootballLineupsSortOrder)], listRef);

  const dispatch = useAppDispatch();
  const clearLineupToShare = () => void dispatch(setLineupToShare(null));

  // Scrolls to the section of hidden lineups. If nothing is hidden anymore, this section no longer exists and nothing
  // happens.
  const scrollToHiddenLineups = () =>
    setTimeout(() => {
      const index = listRef.current?.props.data?.indexOf('hiddenLineupsSectionHeader') ?? -1;
      if (index >= 0) void listRef.current?.scrollToIndex({ index, animated: true });
    }, 100);

  const renderRow: ListRenderItem<LineupsResultsRow> = ({ item }) => {
    if (typeof item === 'string') return <LineupSectionHeader section={item} {...managerProps} />;
    if ('lineups' in item) return <SummaryNotExpanded data={item} Tile={Tile} {...managerProps} />;
    return (
      <View style={styles.row}>
        {item.type === 'fullLineup' ? (
          <FullLineup
            lineupId={item.lineupId}
            managerNickname={managerProps.managerNickname}
            managerSlug={managerSlug}
            showHideBtn={isUserLineups}
            lineupIdToShareSelector={selectLineupToShare}
            resetShareLineupTriggered={clearLineupToShare}
          />
        ) : (
          <Tile item={item} onUnhideLineup={scrollToHiddenLineups} {...managerProps} />
        )}
      </View>
    );
  };
  const isInitialLoading = loading && !rows.length;
  const hasFailed = failed && !rows.length;
  return (
    <LongList
      ref={listRef}
      data={rows}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      renderItem={renderRow}
      ItemSeparatorComponent={RowSeparator}
      ListHeaderComponent={
        isInitialLoading || (hasResponse && !hasFailed) ? (
          <LineupsRewardsWrapper loading={isInitialLoading} managerSlug={managerSlug} />
        ) : null
      }
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={
        <RequestResult
          request={{ isFetching: isInitialLoading, isError: hasFailed, refetch: onRefresh }}
          loading={<LineupsLoadingSkeleton />}
          empty={<SmallEmptyState icon="trophy" text={translate('gwCenter.emptyStates.noLineups')} />}
        />
      }
      drawDistance={rows.length > MAX_FULLY_RENDERED_ROWS ? DEFAULT_DRAW_DISTANCE : UNLIMITED_DRAW_DISTANCE}
      renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      refreshControl={
        <RefreshControlCustom
          enabled={!isInitialLoading}
          refreshing={refreshing}
          onRefresh={onRefresh}
          progressViewOffset={topOffset}
        />
      }
      contentContainerStyle={{ paddingBottom: 50, paddingTop: topOffset }}
    />
  );
};

const styles = StyleSheet.create({
  header: { marginBottom: LINEUP_SUMMARY_SEPARATOR_HEIGHT },
  row: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  separator: { height: LINEUP_SUMMARY_SEPARATOR_HEIGHT },
});
