import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { LineupsRewardSkeleton } from '@/features/results/rewards/LineupsRewardSkeleton';
import { LineupsRewardsWrapper } from '@/features/results/rewards/LineupsRewardsWrapper';
import { useFrameLater } from '@/hooks/useFrameLater';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useTranslate } from '@/hooks/useTranslate';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { Answer } from '@/kit/lists/Answer';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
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
import type { ListedManagerProps, SummaryTileProps } from './useSummaryTile';

export interface LineupsResultsFlatlistProps extends ListedManagerProps {
  /** How the sport draws a lineup in one row, and whole. */
  Tile: ComponentType<SummaryTileProps>;
  FullLineup: ComponentType<FullLineupProps>;
  loading: boolean;
  /** The lineups could not be had, and nothing is known of them. */
  failed: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  /** Room for a header that lies over the list and follows it. */
  topOffset?: number;
  gameweekCenterScrollY?: SharedValue<number>;
}

const getKey = (row: LineupsResultsRow) =>
  typeof row === 'string' ? row : row.type + ('lineupId' in row ? row.lineupId : '');
const getKind = (row: LineupsResultsRow) => {
  if (typeof row === 'string') return 'sectionHeader';
  if (row.type === 'fullLineup') return row.type;
  return 'lineups' in row ? 'summaryNotExpanded' : 'summary';
};

/** So few rows are drawn at once: nothing is left to do while they scroll. */
const FEW_ROWS = 20;
const EVERYTHING = 100_000;
/** The library's own. Given none, the list would keep the last one. */
const NEARBY = isBrowser ? 500 : 250;

const Separator = () => <View style={styles.separator} />;

/** A manager's lineups of the selected gameweek: what they have won, each in one row, and each whole. */
export const LineupsResultsFlatlist = (props: LineupsResultsFlatlistProps) => {
  // So many cards take a moment: the page opens before they are drawn.
  const hasOpened = useFrameLater(true, false);
  return hasOpened ? (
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
  ...manager
}: LineupsResultsFlatlistProps) => {
  const translate = useTranslate();
  const { managerSlug, isUserLineups } = manager;
  const rows = useAppSelector((state) => selectLineupResultsData(state, managerSlug, isUserLineups));
  const isKnown = useAppSelector((state) => selectLineupResults(state, managerSlug) !== undefined);
  const list = useRef<FlashListRef<LineupsResultsRow>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(list);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  useScrollToTopWhen([gameweekId, useAppSelector(selectFootballLineupsSortOrder)], list);

  const dispatch = useAppDispatch();
  const endShare = () => void dispatch(setLineupToShare(null));

  // The section may be gone with its last lineup.
  const showHidden = () =>
    setTimeout(() => {
      const index = list.current?.props.data?.indexOf('hiddenLineupsSectionHeader') ?? -1;
      if (index >= 0) void list.current?.scrollToIndex({ index, animated: true });
    }, 100);

  const renderRow: ListRenderItem<LineupsResultsRow> = ({ item }) => {
    if (typeof item === 'string') return <LineupSectionHeader section={item} {...manager} />;
    if ('lineups' in item) return <SummaryNotExpanded data={item} Tile={Tile} {...manager} />;
    return (
      <View style={styles.row}>
        {item.type === 'fullLineup' ? (
          <FullLineup
            lineupId={item.lineupId}
            managerNickname={manager.managerNickname}
            managerSlug={managerSlug}
            showHideBtn={isUserLineups}
            lineupToShareSelector={selectLineupToShare}
            resetShareLineupTriggered={endShare}
          />
        ) : (
          <Tile item={item} onUnhideLineup={showHidden} {...manager} />
        )}
      </View>
    );
  };
  const isWaiting = loading && !rows.length;
  const isMissing = failed && !rows.length;
  return (
    <LongList
      ref={list}
      data={rows}
      keyExtractor={getKey}
      getItemType={getKind}
      renderItem={renderRow}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        isWaiting || (isKnown && !isMissing) ? (
          <LineupsRewardsWrapper loading={isWaiting} managerSlug={managerSlug} />
        ) : null
      }
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={
        <Answer
          to={{ isFetching: isWaiting, isError: isMissing, refetch: onRefresh }}
          waiting={<LineupsLoadingSkeleton />}
          none={<SmallEmptyState icon="trophy" text={translate('gwCenter.emptyStates.noLineups')} />}
        />
      }
      drawDistance={rows.length > FEW_ROWS ? NEARBY : EVERYTHING}
      // Rows that open above the ones in view must not push the list along.
      renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      refreshControl={
        <RefreshControlCustom
          enabled={!isWaiting}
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
