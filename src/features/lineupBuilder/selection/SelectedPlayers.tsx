import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SORTED_BASEBALL_POSITIONS, SORTED_FOOTBALL_POSITIONS } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { FlatList } from '@/kit/lists/FlatList';
import type { AnyLineupRecord, LineupBuilderCardRecord } from '@/records/lineupBuilder';
import {
  selectLineupBuilderSelectedCompetitionRules,
  selectLineupBuilderSelectedLineup,
} from '@/store/lineupBuilder/selectedLineup';
import {
  selectLineupBuilderBaseballPositionSelectedIndex,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { getBasketballLineupCards, getPlayerForPosition, isFootballLineup } from '@/utils/lineupCards';
import { getMvpIndex } from '@/utils/lineupCosts';
import { SelectedPlayer, PLAYER_TILE_HEIGHT, PLAYER_TILE_WIDTH } from './SelectedPlayer';
import { LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING } from './selectionSizes';

const ITEM_WIDTH = PLAYER_TILE_WIDTH + SPACING.s;

/**
 * Scrollable list of a baseball lineup's seven slots, which don't fit on most screens. Scrolls to the selected slot.
 */
const SelectedPlayersBaseball = ({ lineup }: { lineup: AnyLineupRecord }) => {
  const selectedIndex = useAppSelector(selectLineupBuilderBaseballPositionSelectedIndex);
  const listRef = useRef<FlatList<string>>(null);
  const initialIndex = useRef(selectedIndex);
  useEffect(() => {
    if (selectedIndex === initialIndex.current) return;
    // Lets the list scroll back to the initial slot later.
    initialIndex.current = -1;
    listRef.current?.scrollToIndex({ index: selectedIndex, viewPosition: 0.5, animated: true });
  }, [selectedIndex]);
  return (
    <FlatList
      horizontal
      ref={listRef}
      data={SORTED_BASEBALL_POSITIONS}
      keyExtractor={(position) => position}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <SelectedPlayer lineupId={lineup.id} position={item} card={getPlayerForPosition(lineup, item)} />
        </View>
      )}
      getItemLayout={(_, index) => ({ length: ITEM_WIDTH, offset: ITEM_WIDTH * index, index })}
      // Used instead of `initialScrollIndex`, which doesn't render earlier items until the list is scrolled. On an
      // unfolded foldable, that never happens, because all slots fit on the screen.
      onContentSizeChange={() => listRef.current?.scrollToIndex({ index: Math.max(0, selectedIndex), animated: false })}
      initialNumToRender={SORTED_BASEBALL_POSITIONS.length}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

/** The lineup's cards in the order of their positions. */
export const SelectedPlayers = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  if (!lineup) return null;
  if (sport === Sports.VexaloBaseball) return <SelectedPlayersBaseball lineup={lineup} />;
  const slots: (readonly [string | number, LineupBuilderCardRecord | null])[] = isFootballLineup(lineup)
    ? SORTED_FOOTBALL_POSITIONS.map((position) => [position, getPlayerForPosition(lineup, position)] as const)
    : getBasketballLineupCards(lineup).map((card, index) => [index, card] as const);
  const mvpIndex = getMvpIndex(
    rules,
    slots.map(([, card]) => card),
  );
  return (
    <View style={styles.row}>
      {slots.map(([position, card], index) => (
        <SelectedPlayer
          key={position}
          lineupId={lineup.id}
          position={position}
          card={card}
          isMvp={index === mvpIndex}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: PLAYER_TILE_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING,
  },
  // Leaves room for the remove buttons, which extend above the cards.
  list: { height: PLAYER_TILE_HEIGHT + SPACING.s, marginTop: -SPACING.s },
  content: { paddingLeft: SPACING.s, paddingRight: SPACING.m, paddingTop: SPACING.s },
  item: { width: ITEM_WIDTH },
});
