import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import {
  LINEUP_BUILDER_ANIMATION_DURATION as duration,
  LINEUP_BUILDER_ANIMATION_SAFETY_DELAY_MS,
  LineupBuilderTabs,
} from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import {
  getLineupBuilderBasketballTabs,
  getLineupBuilderSecondaryTabs,
  getLineupBuilderTabs,
} from '@/i18n/lineupBuilderOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  setLineupBuilderBasketballSelectedTab,
  setSelectedSecondaryTab,
  setSelectedTab,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import {
  selectLineupBuilderBasketballSelectedTab,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSelectedTab,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { HeaderLegend } from './HeaderLegend';
import {
  LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT,
  LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT,
} from './selectionSizes';
import { useDelayedUnmount } from './useDelayedUnmount';
import { useSelectionHeaderHeight } from './useSelectionHeaderHeight';

const withDelayedTiming = (value: number) =>
  withDelay(LINEUP_BUILDER_ANIMATION_SAFETY_DELAY_MS, withTiming(value, { duration }));

const FormPeriodTabs = () => {
  const dispatch = useAppDispatch();
  const isFormTabSelected = useAppSelector(selectLineupBuilderSelectedTab) === LineupBuilderTabs.Form;
  const isShown = useDelayedUnmount(isFormTabSelected);
  const openProgress = useSharedValue(0);
  useEffect(() => {
    openProgress.set(isFormTabSelected ? withDelayedTiming(1) : withTiming(0, { duration }));
  }, [isFormTabSelected, openProgress]);
  const animatedStyle = useAnimatedStyle(() => ({
    height: openProgress.get() * (LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT + SPACING.s),
    opacity: openProgress.get(),
  }));
  if (!isShown) return null;
  return (
    <Animated.View style={[styles.secondary, animatedStyle]}>
      <SegmentedButton
        data={getLineupBuilderSecondaryTabs()}
        selector={selectLineupBuilderSelectedSecondaryTab}
        onPressItem={(tab) => dispatch(setSelectedSecondaryTab(tab))}
      />
    </Animated.View>
  );
};

const StatTabs = () => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectLineupBuilderSport);
  if (sport === Sports.VexaloFootball) {
    return (
      <View style={styles.pickers}>
        <SegmentedButton
          data={getLineupBuilderTabs()}
          selector={selectLineupBuilderSelectedTab}
          onPressItem={(tab) => dispatch(setSelectedTab(tab))}
        />
        <FormPeriodTabs />
      </View>
    );
  }
  return (
    sport === Sports.VexaloBasketball && (
      <View style={styles.pickers}>
        <SegmentedButton
          data={getLineupBuilderBasketballTabs()}
          selector={selectLineupBuilderBasketballSelectedTab}
          onPressItem={(tab) => dispatch(setLineupBuilderBasketballSelectedTab(tab))}
        />
      </View>
    )
  );
};

/** Returns a style with the header's height, which changes with an animation. */
const useHeightStyle = () => {
  const fullHeight = useSelectionHeaderHeight() + SPACING.l;
  const height = useSharedValue(fullHeight);
  useEffect(() => {
    const isTall = fullHeight > LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT + SPACING.l;
    height.set(isTall ? withDelayedTiming(fullHeight) : withTiming(fullHeight, { duration }));
  }, [fullHeight, height]);
  return useAnimatedStyle(() => ({ height: height.get() }));
};

/** Space at the top of the list, which the header covers. */
export const HeaderSpace = () => <Animated.View style={useHeightStyle()} />;

/** Tabs and column titles above the list of candidates, hidden while the user scrolls down. */
export const LineupSelectionAnimatedHeader = () => {
  const isHeaderReduced = useAppSelector(({ lineupSelection }) => lineupSelection.isHeaderReduced);
  const isShown = useDelayedUnmount(!isHeaderReduced);
  const heightStyle = useHeightStyle();
  const visibility = useSharedValue(1);
  useEffect(() => {
    visibility.set(isHeaderReduced ? withTiming(0, { duration }) : withDelayedTiming(1));
  }, [isHeaderReduced, visibility]);
  const visibilityStyle = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ translateY: (visibility.get() - 1) * 66 }],
  }));
  if (!isShown) return null;
  return (
    <Animated.View style={[styles.header, heightStyle, visibilityStyle]}>
      <ThemedView backgroundColorRef="secondaryFixed" style={styles.band} />
      <ThemedView backgroundColorRef="surface" style={styles.page}>
        <StatTabs />
        <ThemedView backgroundColorRef="surfaceContainer" style={styles.legend}>
          <HeaderLegend />
        </ThemedView>
      </ThemedView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: { left: 0, overflow: 'hidden', position: 'absolute', right: 0, top: 0 },
  /** Background behind the header's rounded top corners. */
  band: { height: SPACING.l, left: 0, position: 'absolute', right: 0, top: 0 },
  page: {
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    flex: 1,
    paddingTop: SPACING.l,
  },
  pickers: { marginBottom: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING },
  secondary: { justifyContent: 'flex-end', overflow: 'hidden' },
  legend: {
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    paddingLeft: SPACING.m,
  },
});
