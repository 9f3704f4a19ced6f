import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameweekDays, selectSelectedDayIndex } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { isSmallDevice, layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GameweekDay } from './GameweekDay';

/** More days scroll. */
const MAX_DAYS_IN_A_ROW = 5;
const GAMEWEEK_DAY_FIXED_WIDTH = isSmallDevice ? 64 : 70;
const PITCH = GAMEWEEK_DAY_FIXED_WIDTH + SPACING.xxs;

/** The days of the gameweek side by side. The list below shows the games of the selected one. */
export const DaysOfGameweek = () => {
  const days = useAppSelector(selectGameweekDays);
  const selectedIndex = useAppSelector(selectSelectedDayIndex);
  const isScrolling = days.length > MAX_DAYS_IN_A_ROW;
  const list = useRef<ScrollView>(null);
  const hasScrolled = useRef(false);
  useEffect(() => {
    const x = selectedIndex * PITCH - (layout.width / 2 - PITCH / 2 - 2 * MAIN_CONTAINER_PADDING);
    list.current?.scrollTo({ x: Math.max(0, x), animated: hasScrolled.current });
    hasScrolled.current = true;
  }, [selectedIndex, isScrolling]);

  const cells = days.map((day, index) => (
    <GameweekDay
      key={day}
      day={day}
      index={index}
      selected={index === selectedIndex}
      fixedWidth={isScrolling ? GAMEWEEK_DAY_FIXED_WIDTH : undefined}
    />
  ));
  return (
    <ThemedView role="tablist" style={[styles.strip, !isScrolling && styles.row]}>
      {isScrolling ? (
        <ScrollView
          ref={list}
          horizontal
          directionalLockEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.scrolling}
        >
          {cells}
        </ScrollView>
      ) : (
        cells
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  strip: { borderRadius: BORDER_RADIUS.small, marginBottom: SPACING.s, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  scrolling: { gap: SPACING.xxs, paddingHorizontal: SPACING.xxs },
});
