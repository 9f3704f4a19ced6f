import { StyleSheet } from 'react-native';
import { localDayOfMonth } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { updateSelectedDay } from '@/store/games/gamesSlice';
import { useAppDispatch } from '@/store/store';
import { fonts, singleLine } from '@/theme/fonts';
import { getVerticalHitSlop, SPACING } from '@/theme/sizes';

const TAB_HEIGHT = 40;

interface GameweekDayProps {
  /** ISO date string. */
  day: string;
  index: number;
  selected: boolean;
  /** Width of the tab in a scrollable row. Without it, the tabs share the row's width. */
  fixedWidth?: number;
}

/** Tab that selects a day of the gameweek. */
export const GameweekDay = ({ day, index, selected, fixedWidth }: GameweekDayProps) => {
  const dispatch = useAppDispatch();
  const getLocalizedDate = useGetLocalizedDate();
  return (
    <ThemedTouchableOpacity
      role="tab"
      aria-selected={selected}
      hitSlop={getVerticalHitSlop(TAB_HEIGHT)}
      borderColorRef={selected ? 'primary' : 'surfaceContainer'}
      onPress={() => dispatch(updateSelectedDay(index))}
      style={[styles.day, fixedWidth ? { width: fixedWidth } : styles.shrinking]}
    >
      <Body
        size="small"
        colorRef={selected ? 'primary' : 'onSurface'}
        {...singleLine}
        style={[styles.text, selected && styles.selected]}
      >
        {getLocalizedDate(day, localDayOfMonth)}
      </Body>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  day: { borderBottomWidth: 2, justifyContent: 'center', minHeight: TAB_HEIGHT },
  shrinking: { flexShrink: 1, paddingHorizontal: SPACING.xxs },
  text: { textAlign: 'center' },
  selected: { fontFamily: fonts.families.poppinsSemiBold },
});
