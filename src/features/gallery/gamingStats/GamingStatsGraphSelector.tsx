import { StyleSheet, View } from 'react-native';
import { localMonth } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useMinute } from '@/hooks/useMinute';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { Label } from '@/kit/text/Label';
import { selectGamingStatsPeriod, setGamingStatsPeriod } from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPeriodAfter, isPast } from '@/utils/gamingStats';

/** The period of the rewards, between the way to the one before and to the next. Nothing comes after the current one. */
export const GamingStatsGraphSelector = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const getDate = useGetLocalizedDate();
  const period = useAppSelector(selectGamingStatsPeriod);
  const { isMonthly, month, year } = period;
  const step = (steps: number) => dispatch(setGamingStatsPeriod(getPeriodAfter(period, steps)));
  const now = useMinute();
  return (
    <View style={styles.row}>
      <IconButton dim icon="ChevronLeft" label={write('app.previousPeriod')} onPress={() => step(-1)} />
      <Label size="large" colorRef="onSurfaceVariant" accessibilityLiveRegion="polite">
        {isMonthly ? `${getDate(new Date(year, month, 1), localMonth)} ${year}` : year}
      </Label>
      <IconButton
        dim
        icon="ChevronRight"
        label={write('app.nextPeriod')}
        disabled={!isPast(period, now)}
        onPress={() => step(1)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
