import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Label } from '@/kit/text/Label';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { HighlightedDate } from './HighlightedDate';
import { TabActiveIndicator } from './TabActiveIndicator';
import { tabColors } from './tabColors';
import { TAB_ITEM_HEIGHT } from './TabItem';

/** Left and right of each label, where the tabs scroll. */
const LABEL_PADDING = 15;
/** How far the strip must be from its end before that end fades. */
const FADE_DISTANCE = 10;

export interface TabBarProps extends Pick<
  MaterialTopTabBarProps,
  'state' | 'descriptors' | 'navigation' | 'jumpTo' | 'position'
> {
  /** The tabs share the width, and nothing scrolls. */
  takeAllScreen?: boolean;
  /** What the screen leaves free around the bar. */
  outerHorizontalPadding?: number;
  /** For a page in the header's colour. */
  onSecondary?: boolean;
  noBorderRadius?: boolean;
  /** The tabs are the days of a week that is on: today's is marked. */
  highlightCurrentDay?: boolean;
}

/** Where the middle of each tab lies in the strip. */
const getCenters = (widths: number[], share?: number) => {
  let end = 0;
  return widths.map((width, index) => {
    if (share) return share * (index + 0.5);
    const center = end + LABEL_PADDING + width / 2;
    end += width + 2 * LABEL_PADDING;
    return center;
  });
};

/** The tabs of a screen that is swiped from page to page. Its line follows the finger without a render. */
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
  const [labelWidths, setLabelWidths] = useState<Record<string, number>>({});
  const [fades, setFades] = useState({ left: false, right: false });
  const strip = useRef<ScrollView>(null);
  const scroll = useRef({ offset: 0, contentWidth: 0 });
  const colors = tabColors(onSecondary);

  const ownPadding = takeAllScreen && !outerHorizontalPadding ? SPACING.l : 0;
  const width = layout.width - 2 * (outerHorizontalPadding || ownPadding);
  const widths = routes.map(({ key }) => labelWidths[key] ?? 0);
  const centers = widths.every(Boolean) ? getCenters(widths, takeAllScreen ? width / routes.length : 0) : undefined;

  const onScrolled = (change: Partial<typeof scroll.current>) => {
    const { offset, contentWidth } = Object.assign(scroll.current, change);
    const left = offset > FADE_DISTANCE;
    const right = offset < contentWidth - layout.width - FADE_DISTANCE;
    setFades((shown) => (shown.left === left && shown.right === right ? shown : { left, right }));
  };

  const press = (index: number) => {
    const { key } = routes[index]!;
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (index === focusedIndex || event.defaultPrevented) return;
    jumpTo(key);
    if (centers) strip.current?.scrollTo({ x: centers[index]! - width / 2 });
  };

  const follow = (outputRange: number[]) =>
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
          { paddingHorizontal: ownPadding },
        ]}
      >
        <ScrollView
          ref={strip}
          role="tablist"
          horizontal
          keyboardShouldPersistTaps="handled"
          scrollEnabled={!takeAllScreen}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScrolled({ offset: nativeEvent.contentOffset.x })}
          onContentSizeChange={(contentWidth) => onScrolled({ contentWidth })}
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
                onPress={() => press(index)}
                backgroundColorRef="transparent"
                pressedBackgroundColorRef={colors.pressed}
                viewStyle={[styles.tab, takeAllScreen ? styles.share : styles.padded]}
              >
                <View
                  onLayout={({ nativeEvent }) => {
                    const labelWidth = nativeEvent.layout.width;
                    setLabelWidths((known) => ({ ...known, [key]: labelWidth }));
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
          {centers && routes.length > 1 && (
            <Animated.View
              style={[styles.line, { transform: [{ translateX: follow(centers) }, { scaleX: follow(widths) }] }]}
            >
              <TabActiveIndicator width={1} onSecondary={onSecondary} />
            </Animated.View>
          )}
        </ScrollView>
      </ThemedView>
      {fades.left && <Fade side="left" onSecondary={onSecondary} />}
      {fades.right && <Fade side="right" onSecondary={onSecondary} />}
    </ThemedView>
  );
};

/** Says that there are more tabs on this side. */
const Fade = ({ side, onSecondary }: { side: 'left' | 'right'; onSecondary: boolean }) => {
  const opaque = useThemeColor(onSecondary ? 'secondaryFixed' : 'containerEdgeFadeSurfaceEdgeFade2');
  const transparent = useThemeColor('containerEdgeFadeSurfaceEdgeFade1');
  return (
    <LinearGradient
      colors={[opaque, onSecondary ? `${opaque}00` : transparent]}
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
