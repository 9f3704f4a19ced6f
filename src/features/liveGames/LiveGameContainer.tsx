import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useThemeColor } from '@/hooks/useThemeColor';
import { FollowedScrollView } from '@/kit/lists/animateHeaderOnScroll';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';

/** How a view of a live game scrolls, and is pulled down to load it anew. */
export interface LiveGameScroll {
  /** A game that cannot change any more is not pulled. */
  refreshAllowed: boolean;
  onRefresh: () => Promise<unknown>;
  /** Hears how far the view is scrolled. */
  scrollY?: SharedValue<number>;
}

/**
 * What the views of live games scroll in. It holds on to the first of its parts in sight: what comes in above moves nobody
 * who reads further down. So what grows at its top, such as a list of plays, is no single part.
 */
export const LiveGameContainer = ({
  children,
  refreshAllowed,
  onRefresh,
  scrollY,
  style,
}: LiveGameScroll & { children: ReactNode; style?: ViewStyle }) => {
  const backgroundColor = useThemeColor('surface');
  const pull = usePullToRefresh(onRefresh);
  return (
    <FollowedScrollView
      scrollY={scrollY}
      scrollEventThrottle={16}
      {...HELD}
      bounces={refreshAllowed}
      // Switched off, not left out: phones would draw everything anew, and close what the manager has opened. An iPhone
      // pulls nothing that doesn't bounce.
      refreshControl={<RefreshControlCustom enabled={refreshAllowed} {...pull} />}
      style={[styles.container, { backgroundColor }]}
      contentContainerStyle={[listStyles.pullable, { backgroundColor }, style]}
    >
      {children}
    </FollowedScrollView>
  );
};

/** In browsers the mark does it, see `index.html`. */
const HELD = { maintainVisibleContentPosition: { minIndexForVisible: 0 }, dataSet: { held: true } };

const styles = StyleSheet.create({ container: { flex: 1, width: '100%' } });
