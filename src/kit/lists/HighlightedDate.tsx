import { StyleSheet, View } from 'react-native';
import { useMinute } from '@/hooks/useMinute';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface HighlightedDateProps {
  /** A weekday and a day of the month: "Fri. 20". */
  label: string;
  isFocused: boolean;
  activeColorRef: ColorRef;
  defaultColorRef: ColorRef;
}

/** The label of a day's tab. Today's number has a circle. */
export const HighlightedDate = ({ label, isFocused, activeColorRef, defaultColorRef }: HighlightedDateProps) => {
  const colorRef = isFocused ? activeColorRef : defaultColorRef;
  const now = useMinute();
  const [weekday, day] = label.split('. ');
  const isToday = !!day && Number(day) === new Date(now).getDate();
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
          {day}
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
