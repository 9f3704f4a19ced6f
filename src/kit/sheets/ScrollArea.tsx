import { useIsFocused } from '@react-navigation/native';
import { GestureHandlerRefContext } from '@react-navigation/stack';
import { useContext, type ComponentType, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { isAndroid } from '@/platform/operatingSystem';

/**
 * Scrollable content of a screen that closes when the user swipes down from its top. On Android, scrolling back to the
 * start would otherwise also close the screen, because the gesture handler looks for the top in the content instead of
 * the screen. That's why the swipe has to wait for another gesture here, which never starts.
 */
export const ScrollArea = ({ children }: { children: ReactNode }) => {
  const closingSwipe = useContext(GestureHandlerRefContext) as RefObject<ComponentType | undefined>;
  // The swipe gets a new handler after its screen was frozen. The gesture below only finds it if it is created again.
  const isFocused = useIsFocused();
  if (!isAndroid) return children;
  return (
    <GestureDetector gesture={Gesture.Pan().enabled(isFocused).minDistance(10_000).blocksExternalGesture(closingSwipe)}>
      <View style={styles.area}>{children}</View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
