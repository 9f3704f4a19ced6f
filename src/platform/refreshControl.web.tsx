import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

/** Distance in pixels that the user must pull down to refresh the list. */
const MIN_PULL_DISTANCE_PX = 80;

/**
 * Adds pull-to-refresh, which browsers don't offer for a list inside of a page. The scroll view is passed as
 * `children`.
 */
export const RefreshControl = ({
  enabled = true,
  refreshing,
  onRefresh,
  tintColor,
  progressBackgroundColor,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) => {
  const container = useRef<View>(null);
  const onRefreshRef = useRef(onRefresh);
  useEffect(() => {
    onRefreshRef.current = enabled ? onRefresh : undefined;
  });
  useEffect(() => {
    const element = container.current as unknown as HTMLElement;
    const list = element.firstElementChild as HTMLElement;
    list.style.overscrollBehaviorY = 'contain';
    let startY: number | undefined;
    const abortController = new AbortController();
    const listen = (type: 'start' | 'end', callback: (y: number) => void) => {
      const options = { passive: true, signal: abortController.signal };
      list.addEventListener(`touch${type}`, ({ changedTouches: [touch] }) => touch && callback(touch.clientY), options);
      list.addEventListener(type === 'start' ? 'mousedown' : 'mouseup', ({ clientY }) => callback(clientY), options);
    };
    listen('start', (y) => (startY = list.scrollTop <= 0 ? y : undefined));
    listen('end', (y) => {
      if (startY !== undefined && list.scrollTop <= 0 && y - startY > MIN_PULL_DISTANCE_PX) onRefreshRef.current?.();
    });
    return () => abortController.abort();
  }, []);
  return (
    <View ref={container} style={style}>
      {children}
      {refreshing && (
        <ActivityIndicator
          color={tintColor}
          style={[styles.spinner, { backgroundColor: progressBackgroundColor, top: progressViewOffset + 16 }]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', borderRadius: 20, padding: 8, position: 'absolute' },
});
