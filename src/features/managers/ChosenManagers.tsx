import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, type ScrollView as NativeScrollView } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler'; // a sheet does not move along with it
import { CHIP_HEIGHT } from '@/kit/buttons/SelectableChip';
import { ClubImage } from '@/kit/images/ClubImage';
import { useTapShield } from '@/kit/TapShield';
import { selectSelectedManagers } from '@/store/results/managersSelectors';
import { toggleChosenManager } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { RemovableChip } from './RemovableChip';

const SCROLL_DELAY_MS = 200;

/**
 * The managers picked so far, in a row that shows the newest one. A press takes one out again. Its place is there from
 * the start: the first pick must not move the next one away from the finger.
 */
export const ChosenManagers = () => {
  const dispatch = useAppDispatch();
  const raiseShield = useTapShield();
  const managers = useAppSelector(selectSelectedManagers);
  const list = useRef<NativeScrollView>(null);
  const count = managers.length;
  const before = useRef(count);
  useEffect(() => {
    const isAdded = count > before.current;
    before.current = count;
    if (!isAdded) return;
    const timer = setTimeout(() => list.current?.scrollToEnd(), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [count]);
  return (
    <ScrollView
      ref={list as RefObject<never>} // its types know no methods
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.place}
      contentContainerStyle={styles.row}
    >
      {managers.map((manager) => (
        <RemovableChip
          key={manager.Slug}
          title={manager.Nickname}
          onPress={() => {
            // The next one takes its place.
            raiseShield();
            dispatch(toggleChosenManager(manager));
          }}
          Icon={<ClubImage uri={manager.PictureUrl} size={18} />}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  place: { flexGrow: 0, flexShrink: 0, height: CHIP_HEIGHT + SPACING.m },
  row: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingTop: SPACING.m },
});
