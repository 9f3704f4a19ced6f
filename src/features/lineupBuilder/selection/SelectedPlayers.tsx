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
import { getMvpPlace } from '@/utils/lineupCosts';
import { SelectedPlayer, TILE_HEIGHT, TILE_WIDTH } from './SelectedPlayer';
import { LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING } from './selectionSizes';

const TILE_LENGTH = TILE_WIDTH + SPACING.s;

/** Baseball's seven tiles need more than the screen: the one that is being filled stays in the middle. */
const SelectedPlayersBaseball = ({ lineup }: { lineup: AnyLineupRecord }) => {
  const selected = useAppSelector(selectLineupBuilderBaseballPositionSelectedIndex);
  const list = useRef<FlatList<string>>(null);
  const first = useRef(selected);
  useEffect(() => {
    if (selected === first.current) return;
    first.current = -1;
    list.current?.scrollToIndex({ index: selected, viewPosition: 0.5, animated: true });
  }, [selected]);
  return (
    <FlatList
      horizontal
      ref={list}
      data={SORTED_BASEBALL_POSITIONS}
      keyExtractor={(position) => position}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <SelectedPlayer lineupId={lineup.id} position={item} card={getPlayerForPosition(lineup, item)} />
        </View>
      )}
      getItemLayout={(_, index) => ({ length: TILE_LENGTH, offset: TILE_LENGTH * index, index })}
      // "initialScrollIndex" draws none before that one until something scrolls: on an unfolded phone nothing does.
      onContentSizeChange={() => list.current?.scrollToIndex({ index: Math.max(0, selected), animated: false })}
      initialNumToRender={SORTED_BASEBALL_POSITIONS.length}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

/** The cards of the lineup, position by position. */
export const SelectedPlayers = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  if (!lineup) return null;
  if (sport === Sports.VexaloBaseball) return <SelectedPlayersBaseball lineup={lineup} />;
  const slots: (readonly [string | number, LineupBuilderCardRecord | null])[] = isFootballLineup(lineup)
    ? SORTED_FOOTBALL_POSITIONS.map((position) => [position, getPlayerForPosition(lineup, position)] as const)
    : getBasketballLineupCards(lineup).map((card, slot) => [slot, card] as const);
  const mvpPlace = getMvpPlace(
    rules,
    slots.map(([, card]) => card),
  );
  return (
    <View style={styles.row}>
      {slots.map(([position, card], place) => (
        <SelectedPlayer
          key={position}
          lineupId={lineup.id}
          position={position}
          card={card}
          isMvp={place === mvpPlace}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: TILE_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING,
  },
  // Room for the crosses, which stand out above the tiles
  list: { height: TILE_HEIGHT + SPACING.s, marginTop: -SPACING.s },
  content: { paddingLeft: SPACING.s, paddingRight: SPACING.m, paddingTop: SPACING.s },
  item: { width: TILE_LENGTH },
});
