import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, type ScrollView as NativeScrollView } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler'; // scrolls without dragging the bottom sheet
import { useThemeColor } from '@/hooks/useThemeColor';
import { CHIP_HEIGHT } from '@/kit/buttons/SelectableChip';
import { ClubImage } from '@/kit/images/ClubImage';
import { isHorizontalDrag } from '@/kit/lists/drags';
import { useTapShield } from '@/kit/TapShield';
import { selectSelectedManagers } from '@/store/results/managersSelectors';
import { toggleChosenManager } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { RemovableChip } from './RemovableChip';

const SCROLL_DELAY_MS = 200;

/**
 * Horizontal list of the managers picked so far. Scrolls to the last one when a manager is added. Tapping a manager
 * removes them. The list takes up space even when empty, so that the first pick doesn't move the search results below.
 */
export const SelectedManagerChips = () => {
  const dispatch = useAppDispatch();
  const blockNextTap = useTapShield();
  const managers = useAppSelector(selectSelectedManagers);
  const scrollView = useRef<NativeScrollView>(null);
  const managerCount = managers.length;
  const borderBottomColor = useThemeColor(managerCount ? 'outlineVariant' : 'transparent');
  const previousCount = useRef(managerCount);
  useEffect(() => {
    const hasNewManager = managerCount > previousCount.current;
    previousCount.current = managerCount;
    if (!hasNewManager) return;
    const timer = setTimeout(() => scrollView.current?.scrollToEnd(), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [managerCount]);
  return (
    <ScrollView
      ref={scrollView as RefObject<never>} // on web, the component's type lacks methods such as `scrollToEnd`
      horizontal
      bounces={false}
      onMoveShouldSetResponderCapture={isHorizontalDrag}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.place, { borderBottomColor }]}
      contentContainerStyle={styles.row}
    >
      {managers.map((manager) => (
        <RemovableChip
          key={manager.Slug}
          title={manager.Nickname}
          onPress={() => {
            // Prevents a double tap from also removing the next manager, whose chip moves to this position.
            blockNextTap();
            dispatch(toggleChosenManager(manager));
          }}
          Icon={<ClubImage uri={manager.PictureUrl} size={18} />}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  place: { borderBottomWidth: 1, flexGrow: 0, flexShrink: 0, height: CHIP_HEIGHT + 2 * SPACING.s },
  row: { alignItems: 'center', gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
