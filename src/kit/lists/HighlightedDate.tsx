import { StyleSheet, View } from 'react-native';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface HighlightedDateProps {
  /** Weekday and day of the month, such as "Fri. 20". */
  label: string;
  isFocused: boolean;
  activeColorRef: ColorRef;
  defaultColorRef: ColorRef;
}

/** Label of a day's tab. If the day is today, the day of the month is shown in a circle. */
export const HighlightedDate = ({ label, isFocused, activeColorRef, defaultColorRef }: HighlightedDateProps) => {
  const colorRef = isFocused ? activeColorRef : defaultColorRef;
  const now = useCurrentMinute();
  const [weekday, dayOfMonth] = label.split('. ');
  const isToday = !!dayOfMonth && Number(dayOfMonth) === new Date(now).getDate();
  if (!isToday)
    return (
      <Label size="large" colorRef={colorRef}>
        {label}
      </Label>
    );
  return (
    <View style={styles.row}>
      <Label size="large" colorRef={colorRef}>
        {`${weekday}.`}
      </Label>
      <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.day}>
        <Label size="large" colorRef={colorRef}>
          {dayOfMonth}
        </Label>
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  day: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
});
