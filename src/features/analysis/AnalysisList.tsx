import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import { useFreshPage } from '@/hooks/useFresh';
import { useFreshStandings } from '@/hooks/useFreshStandings';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useWrite } from '@/hooks/useWrite';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useMiddleRow } from '@/kit/lists/useMiddleRow';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import type { Answer } from '@/store/answer';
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
  /** Of the request for the list. */
  answer: Answer;
  /** What the manager chooses among the rows that are there; each choice brings him to the top. */
  chosen?: unknown;
  /** Asks for the list once more. */
  load: () => void;
  loading: ReactElement;
  /** Of the request for what follows the rows: the next page, or all but the first few. */
  more?: Answer;
  loadMore?: () => void;
  /** For a list that changes while games are on: names it, and asks anew as `useFreshStandings` says. */
  shown?: string;
  update?: (isAtTop: () => boolean, getShown: () => Row | undefined) => unknown;
  /** There is nothing to wait for: the gameweek has none of it. */
  hasNothing?: boolean;
  /** Only the manager's own players are listed. */
  isOwnOnly?: boolean;
  emptyIcon?: 'vexaloCard' | 'whistle';
  /** Told how far the list is scrolled. */
  scrollY?: SharedValue<number>;
}

const Separator = () => <View style={styles.separator} />;

/** The rows of one of the gameweek's analyses. */
export const AnalysisList = <Row,>({
  rows,
  answer,
  chosen,
  load,
  loading,
  more,
  loadMore = load,
  shown = '',
  update,
  hasNothing = false,
  isOwnOnly = false,
  emptyIcon,
  scrollY,
  ...list
}: AnalysisListProps<Row>) => {
  const write = useWrite();
  const ref = useRef<FlashListRef<Row>>(null);
  const { modifyScrollY, isAtTop } = useScrollToTopBeforeDefault(ref);
  useScrollToTopWhen([chosen, !rows.length], ref);
  const middle = useMiddleRow(ref);
  const refresh = () => update?.(isAtTop, () => rows[middle.getIndex()]);
  // Whoever scrolls over several pages comes to rows that grew old meanwhile.
  const part = rows.length > IMPACT_PLAYERS_DISPLAYED_BATCH && middle.part;
  useFreshStandings(refresh, shown && `${shown} ${part}`);
  useFreshPage(load, !shown);
  const getEmpty = () => {
    if (!hasNothing && (answer === 'none' || answer === 'awaited')) return loading;
    if (!hasNothing && answer === 'failed') return <RequestFailure onRetry={load} />;
    const why = `${write('gwCenter.filters.myPlayers')}\n${write('gwCenter.pickScore.noDataDesc')}`;
    const subText = isOwnOnly && !hasNothing ? why : undefined;
    return <SmallEmptyState icon={emptyIcon} text={write('gwCenter.emptyStates.noPlayers')} subText={subText} />;
  };
  const getFooter = () => {
    if (!rows.length) return null;
    if (more === 'awaited') return <View style={styles.more}>{loading}</View>;
    return more === 'failed' ? <RequestFailure onRetry={loadMore} /> : null;
  };
  return (
    <LongList
      {...list}
      ref={ref}
      data={rows}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={getEmpty()}
      ListFooterComponent={getFooter()}
      bounces={!!list.refreshControl}
      scrollEnabled={rows.length > 0}
      showsVerticalScrollIndicator={false}
      renderScrollComponent={animateHeaderOnScroll(scrollY)}
      onScroll={({ nativeEvent }) => {
        if (rows.length) middle.follow();
        if (modifyScrollY(nativeEvent.contentOffset.y)) refresh();
      }}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.s },
  more: { paddingTop: SPACING.s },
  content: { paddingBottom: SPACING.l },
});
