import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, type ScrollView as NativeScrollView } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler'; // a sheet does not move along with it
import { ClubImage } from '@/kit/images/ClubImage';
import { selectSelectedManagers } from '@/store/results/managersSelectors';
import { toggleChosenManager } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { RemovableChip } from './RemovableChip';

const SCROLL_DELAY_MS = 200;

/** The managers picked so far, in a row that shows the newest one. A press takes one out again. */
export const ChosenManagers = () => {
  const dispatch = useAppDispatch();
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
  if (!count) return null;
  return (
    <ScrollView
      ref={list as RefObject<never>} // its types know no methods
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {managers.map((manager) => (
        <RemovableChip
          key={manager.Slug}
          title={manager.Nickname}
          onPress={() => dispatch(toggleChosenManager(manager))}
          Icon={<ClubImage uri={manager.PictureUrl} size={18} />}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingTop: SPACING.m },
});
