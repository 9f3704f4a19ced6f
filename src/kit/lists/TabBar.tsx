import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Label } from '@/kit/text/Label';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTabColors } from './getTabColors';
import { HighlightedDate } from './HighlightedDate';
import { TabActiveIndicator } from './TabActiveIndicator';
import { TAB_ITEM_HEIGHT } from './TabItem';

/** Padding to the left and right of each label. Only used if the tabs scroll. */
const LABEL_PADDING = 15;
/** An edge of the bar fades out if the tabs can be scrolled toward it by more than this distance. */
const EDGE_FADE_THRESHOLD = 10;

export interface TabBarProps extends Pick<
  MaterialTopTabBarProps,
  'state' | 'descriptors' | 'navigation' | 'jumpTo' | 'position'
> {
  /** Shares the width equally between the tabs, without scrolling. */
  takeAllScreen?: boolean;
  /** Horizontal padding of the screen around the bar. */
  outerHorizontalPadding?: number;
  /** Adapts the colors to a header in the brand color. */
  onSecondary?: boolean;
  noBorderRadius?: boolean;
  /** Highlights today's tab. Only for the days of the current gameweek, because the labels don't contain the month. */
  highlightCurrentDay?: boolean;
}

const getTabCenters = (labelWidths: number[], equalWidth?: number) => {
  let tabStart = 0;
  return labelWidths.map((width, index) => {
    if (equalWidth) return equalWidth * (index + 0.5);
    const center = tabStart + LABEL_PADDING + width / 2;
    tabStart += width + 2 * LABEL_PADDING;
    return center;
  });
};

/**
 * Tab bar for pages that the user can swipe between. The line under the active tab follows a swipe without
 * re-rendering.
 */
export const TabBar = ({
  state: { routes, index: focusedIndex },
  descriptors,
  navigation,
  jumpTo,
  position,
  takeAllScreen = false,
  outerHorizontalPadding = 0,
  onSecondary = false,
  noBorderRadius = false,
  highlightCurrentDay = false,
}: TabBarProps) => {
  const [labelWidthsByKey, setLabelWidthsByKey] = useState<Record<string, number>>({});
  const [fadedEdges, setFadedEdges] = useState({ left: false, right: false });
  const scrollViewRef = useRef<ScrollView>(null);
  const scrollState = useRef({ offset: 0, contentWidth: 0 });
  const colors = getTabColors(onSecondary);

  const innerPadding = takeAllScreen && !outerHorizontalPadding ? SPACING.l : 0;
  const width = layout.width - 2 * (outerHorizontalPadding || innerPadding);
  const labelWidths = routes.map(({ key }) => labelWidthsByKey[key] ?? 0);
  const tabCenters = labelWidths.every(Boolean)
    ? getTabCenters(labelWidths, takeAllScreen ? width / routes.length : 0)
    : undefined;

  const updateFadedEdges = (change: Partial<typeof scrollState.current>) => {
    const { offset, contentWidth } = Object.assign(scrollState.current, change);
    const left = offset > EDGE_FADE_THRESHOLD;
    const right = offset < contentWidth - layout.width - EDGE_FADE_THRESHOLD;
    setFadedEdges((current) => (current.left === left && current.right === right ? current : { left, right }));
  };

  const handlePress = (index: number) => {
    const { key } = routes[index]!;
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (index === focusedIndex || event.defaultPrevented) return;
    jumpTo(key);
    if (tabCenters) scrollViewRef.current?.scrollTo({ x: tabCenters[index]! - width / 2 });
  };

  const interpolatePosition = (outputRange: number[]) =>
    position.interpolate({ inputRange: outputRange.map((_, index) => index), outputRange, extrapolate: 'clamp' });

  return (
    <ThemedView
      backgroundColorRef={onSecondary ? 'surface' : 'secondaryFixed'}
      borderColorRef="outlineVariant"
      style={[styles.bar, !onSecondary && styles.border]}
    >
      <ThemedView
        backgroundColorRef={colors.background}
        borderColorRef="outlineVariant"
        style={[
          styles.bar,
          !onSecondary && styles.border,
          !noBorderRadius && styles.round,
          { paddingHorizontal: innerPadding },
        ]}
      >
        <ScrollView
          ref={scrollViewRef}
          role="tablist"
          horizontal
          keyboardShouldPersistTaps="handled"
          scrollEnabled={!takeAllScreen}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => updateFadedEdges({ offset: nativeEvent.contentOffset.x })}
          onContentSizeChange={(contentWidth) => updateFadedEdges({ contentWidth })}
          contentContainerStyle={takeAllScreen && styles.fill}
        >
          {routes.map(({ key, name }, index) => {
            const isFocused = index === focusedIndex;
            const { title = name, tabBarAccessibilityLabel = title } = descriptors[key]?.options ?? {};
            return (
              <SimpleThemedPressable
                key={key}
                role="tab"
                aria-label={tabBarAccessibilityLabel}
                aria-selected={isFocused}
                onPress={() => handlePress(index)}
                backgroundColorRef="transparent"
                pressedBackgroundColorRef={colors.pressed}
                viewStyle={[styles.tab, takeAllScreen ? styles.share : styles.padded]}
              >
                <View
                  onLayout={({ nativeEvent }) => {
                    const labelWidth = nativeEvent.layout.width;
                    setLabelWidthsByKey((current) => ({ ...current, [key]: labelWidth }));
                  }}
                >
                  {highlightCurrentDay ? (
                    <HighlightedDate
                      label={title}
                      isFocused={isFocused}
                      activeColorRef={colors.activeLabel}
                      defaultColorRef={colors.label}
                    />
                  ) : (
                    <Label size="large" colorRef={isFocused ? colors.activeLabel : colors.label}>
                      {title}
                    </Label>
                  )}
                </View>
              </SimpleThemedPressable>
            );
          })}
          {tabCenters && routes.length > 1 && (
            <Animated.View
              style={[
                styles.line,
                {
                  transform: [
                    { translateX: interpolatePosition(tabCenters) },
                    { scaleX: interpolatePosition(labelWidths) },
                  ],
                },
              ]}
            >
              <TabActiveIndicator width={1} onSecondary={onSecondary} />
            </Animated.View>
          )}
        </ScrollView>
      </ThemedView>
      {fadedEdges.left && <EdgeFade side="left" onSecondary={onSecondary} />}
      {fadedEdges.right && <EdgeFade side="right" onSecondary={onSecondary} />}
    </ThemedView>
  );
};

/** Fades out one end of the bar, to show that there are more tabs. */
const EdgeFade = ({ side, onSecondary }: { side: 'left' | 'right'; onSecondary: boolean }) => {
  const opaqueColor = useThemeColor(onSecondary ? 'secondaryFixed' : 'containerEdgeFadeSurfaceEdgeFade2');
  const transparentColor = useThemeColor('containerEdgeFadeSurfaceEdgeFade1');
  return (
    <LinearGradient
      colors={[opaqueColor, onSecondary ? `${opaqueColor}00` : transparentColor]}
      start={{ x: side === 'left' ? 0 : 1, y: 0 }}
      end={{ x: side === 'left' ? 1 : 0, y: 0 }}
      style={[styles.fade, side === 'left' ? styles.left : styles.right]}
    />
  );
};

const styles = StyleSheet.create({
  bar: { height: TAB_ITEM_HEIGHT, width: '100%' },
  border: { borderBottomWidth: 1 },
  round: { borderTopLeftRadius: BORDER_RADIUS.large, borderTopRightRadius: BORDER_RADIUS.large, overflow: 'hidden' },
  fill: { width: '100%' },
  tab: { alignItems: 'center', height: '100%', justifyContent: 'center' },
  share: { flex: 1 },
  padded: { paddingHorizontal: LABEL_PADDING },
  line: { bottom: 0, left: 0, position: 'absolute' },
  fade: { height: TAB_ITEM_HEIGHT - 1, pointerEvents: 'none', position: 'absolute', top: 0, width: 100 },
  left: { borderTopLeftRadius: BORDER_RADIUS.large, left: 0 },
  right: { borderTopRightRadius: BORDER_RADIUS.large, right: 0 },
});
