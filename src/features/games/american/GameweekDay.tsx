import { StyleSheet } from 'react-native';
import { localDayOfMonth } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { updateSelectedDay } from '@/store/games/gamesSlice';
import { useAppDispatch } from '@/store/store';
import { fonts, singleLine } from '@/theme/fonts';
import { getLowHitSlop, SPACING } from '@/theme/sizes';

const HEIGHT = 40;

interface GameweekDayProps {
  /** As ISO text. */
  day: string;
  index: number;
  selected: boolean;
  /** Where the days scroll. */
  fixedWidth?: number;
}

/** A day of the gameweek, to be chosen. */
export const GameweekDay = ({ day, index, selected, fixedWidth }: GameweekDayProps) => {
  const dispatch = useAppDispatch();
  const getLocalizedDate = useGetLocalizedDate();
  return (
    <ThemedTouchableOpacity
      role="tab"
      aria-selected={selected}
      hitSlop={getLowHitSlop(HEIGHT)}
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
  day: { borderBottomWidth: 2, justifyContent: 'center', minHeight: HEIGHT },
  shrinking: { flexShrink: 1, paddingHorizontal: SPACING.xxs },
  text: { textAlign: 'center' },
  selected: { fontFamily: fonts.families.poppinsSemiBold },
});
