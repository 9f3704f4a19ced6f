import { useEffect, useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAndroidBack } from '@/hooks/useAndroidBack';
import { useTapShield } from '@/kit/TapShield';
import { layout, MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';
import { IsPageShown } from './useShownPage';

interface SheetPagesProps {
  shown: number;
  /** To the first page. Android's own "back" does it as well. */
  goBack: () => void;
  /** The sheet keeps its height, so that they need not wait for it. */
  atOnce?: boolean;
  /** Two or more. */
  children: readonly ReactNode[];
}

/** Pages side by side, one of them on show. They slide once the sheet has moved to its next height. */
export const SheetPages = ({ shown, goBack, atOnce = false, children }: SheetPagesProps) => {
  useAndroidBack(shown ? goBack : undefined);
  const raiseShield = useTapShield();
  useLayoutEffect(() => raiseShield(), [raiseShield, shown]);
  const position = useSharedValue(shown);
  useEffect(() => {
    const slideThere = () => position.set(withTiming(shown, { duration: MODAL_PUSH_TRANSITION_DELAY }));
    if (atOnce) return slideThere();
    const timer = setTimeout(slideThere, MODAL_PUSH_TRANSITION_DELAY);
    return () => clearTimeout(timer);
  }, [atOnce, position, shown]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * layout.width }] }));
  return (
    <Animated.View style={[styles.row, { width: children.length * layout.width }, slide]}>
      {children.map((page, index) => (
        <IsPageShown key={index} value={index === shown}>
          <View aria-hidden={index !== shown} style={styles.page}>
            {page}
          </View>
        </IsPageShown>
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  page: { width: layout.width },
});
