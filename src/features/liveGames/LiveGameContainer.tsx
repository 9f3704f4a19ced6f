import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useThemeColor } from '@/hooks/useThemeColor';
import { TrackedScrollView } from '@/kit/lists/animateHeaderOnScroll';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';

/** Scroll and pull-to-refresh props of a live game's view. */
export interface LiveGameScrollProps {
  /** False if a refresh would return nothing new, for example while live events arrive. */
  refreshAllowed: boolean;
  onRefresh: () => Promise<unknown>;
  /** Receives the scroll offset. */
  scrollY?: SharedValue<number>;
}

/**
 * Scroll view for a live game. It keeps the first visible child in place, so that new content above doesn't move what
 * the user is reading. Lists that grow at the top, such as the plays of a baseball game, must therefore not be wrapped
 * in a single child.
 */
export const LiveGameContainer = ({
  children,
  refreshAllowed,
  onRefresh,
  scrollY,
  style,
}: LiveGameScrollProps & { children: ReactNode; style?: ViewStyle }) => {
  const backgroundColor = useThemeColor('surface');
  const refreshControlProps = usePullToRefresh(onRefresh);
  return (
    <TrackedScrollView
      scrollY={scrollY}
      scrollEventThrottle={16}
      {...KEEP_POSITION_PROPS}
      bounces={refreshAllowed}
      // The refresh control is disabled instead of removed, because removing it on a device would remount the content
      // and close what the user has opened. On iOS, `bounces` determines whether the view can be pulled.
      refreshControl={<RefreshControlCustom enabled={refreshAllowed} {...refreshControlProps} />}
      style={[styles.container, { backgroundColor }]}
      contentContainerStyle={[listStyles.pullable, { backgroundColor }, style]}
    >
      {children}
    </TrackedScrollView>
  );
};

/**
 * Keeps the visible content in place when something is added above it. On web, `data-held` does this, see `index.html`.
 */
const KEEP_POSITION_PROPS = { maintainVisibleContentPosition: { minIndexForVisible: 0 }, dataSet: { held: true } };

const styles = StyleSheet.create({ container: { flex: 1, width: '100%' } });
