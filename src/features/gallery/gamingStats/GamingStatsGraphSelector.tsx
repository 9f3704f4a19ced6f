import { StyleSheet, View } from 'react-native';
import { localMonth } from '@/constants/time';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { Label } from '@/kit/text/Label';
import { selectGamingStatsPeriod, setGamingStatsPeriod } from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPeriodAfter, isPeriodPast } from '@/utils/gamingStats';

/** The selected month or year, with buttons for the previous and the next one. */
export const GamingStatsGraphSelector = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const formatDate = useGetLocalizedDate();
  const period = useAppSelector(selectGamingStatsPeriod);
  const { isMonthly, month, year } = period;
  const changePeriod = (steps: number) => dispatch(setGamingStatsPeriod(getPeriodAfter(period, steps)));
  const now = useCurrentMinute();
  return (
    <View style={styles.row}>
      <IconButton dim icon="ChevronLeft" label={t('app.previousPeriod')} onPress={() => changePeriod(-1)} />
      <Label size="large" colorRef="onSurfaceVariant" accessibilityLiveRegion="polite">
        {isMonthly ? `${formatDate(new Date(year, month, 1), localMonth)} ${year}` : year}
      </Label>
      <IconButton
        dim
        icon="ChevronRight"
        label={t('app.nextPeriod')}
        disabled={!isPeriodPast(period, now)}
        onPress={() => changePeriod(1)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
