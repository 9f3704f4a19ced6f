import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

/** How far a finger or the mouse pulls before the list loads anew. */
const DISTANCE = 80;

/** Browsers have no pull to refresh for a list inside the page. The scroll view comes as the child. */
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
  const box = useRef<View>(null);
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = enabled ? onRefresh : undefined;
  });
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const list = element.firstElementChild as HTMLElement;
    list.style.overscrollBehaviorY = 'contain';
    let start: number | undefined;
    const hearing = new AbortController();
    const hear = (type: 'start' | 'end', react: (y: number) => void) => {
      const options = { passive: true, signal: hearing.signal };
      list.addEventListener(`touch${type}`, ({ changedTouches: [finger] }) => finger && react(finger.clientY), options);
      list.addEventListener(type === 'start' ? 'mousedown' : 'mouseup', ({ clientY }) => react(clientY), options);
    };
    hear('start', (y) => (start = list.scrollTop <= 0 ? y : undefined));
    hear('end', (y) => {
      if (start !== undefined && list.scrollTop <= 0 && y - start > DISTANCE) refresh.current?.();
    });
    return () => hearing.abort();
  }, []);
  return (
    <View ref={box} style={style}>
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
