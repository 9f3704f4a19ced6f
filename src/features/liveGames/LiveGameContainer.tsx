import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { useThemeColor } from '@/hooks/useThemeColor';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';

export interface LiveGameContainerProps {
  children: ReactNode;
  /** Whether the game can be pulled down to load it anew. */
  refreshAllowed: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  /** Hears of the scrolling on the animation thread. */
  scrollHandler?: ScrollHandlerProcessed;
}

/** What every live game's views scroll in. */
export const LiveGameContainer = ({
  children,
  refreshAllowed,
  refreshing,
  onRefresh,
  scrollHandler,
}: LiveGameContainerProps) => {
  const backgroundColor = useThemeColor('surface');
  return (
    <Animated.ScrollView
      scrollEventThrottle={16}
      onScroll={scrollHandler}
      bounces={refreshAllowed}
      refreshControl={
        refreshAllowed ? <RefreshControlCustom refreshing={refreshing} onRefresh={onRefresh} /> : undefined
      }
      style={[styles.container, { backgroundColor }]}
      contentContainerStyle={{ backgroundColor }}
    >
      {children}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({ container: { flex: 1, width: '100%' } });
