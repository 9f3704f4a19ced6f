import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameweekDays, selectSelectedDayIndex } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { isSmallDevice, layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GameweekDay } from './GameweekDay';

const MAX_DAYS_WITHOUT_SCROLLING = 5;
const GAMEWEEK_DAY_FIXED_WIDTH = isSmallDevice ? 64 : 70;
const DAY_WIDTH_WITH_GAP = GAMEWEEK_DAY_FIXED_WIDTH + SPACING.xxs;

/** Tabs for the days of the gameweek. The list below shows the games of the selected day. */
export const DaysOfGameweek = () => {
  const days = useAppSelector(selectGameweekDays);
  const selectedIndex = useAppSelector(selectSelectedDayIndex);
  const isScrollable = days.length > MAX_DAYS_WITHOUT_SCROLLING;
  const scrollViewRef = useRef<ScrollView>(null);
  const hasScrolled = useRef(false);
  useEffect(() => {
    const scrollX =
      selectedIndex * DAY_WIDTH_WITH_GAP - (layout.width / 2 - DAY_WIDTH_WITH_GAP / 2 - 2 * MAIN_CONTAINER_PADDING);
    scrollViewRef.current?.scrollTo({ x: Math.max(0, scrollX), animated: hasScrolled.current });
    hasScrolled.current = true;
  }, [selectedIndex, isScrollable]);

  const dayTabs = days.map((day, index) => (
    <GameweekDay
      key={day}
      day={day}
      index={index}
      selected={index === selectedIndex}
      fixedWidth={isScrollable ? GAMEWEEK_DAY_FIXED_WIDTH : undefined}
    />
  ));
  return (
    <ThemedView role="tablist" style={[styles.strip, !isScrollable && styles.row]}>
      {isScrollable ? (
        <ScrollView
          ref={scrollViewRef}
          horizontal
          directionalLockEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.scrolling}
        >
          {dayTabs}
        </ScrollView>
      ) : (
        dayTabs
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  strip: { borderRadius: BORDER_RADIUS.small, marginBottom: SPACING.s, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  scrolling: { gap: SPACING.xxs, paddingHorizontal: SPACING.xxs },
});
