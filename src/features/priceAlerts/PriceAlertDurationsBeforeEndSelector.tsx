import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { getPriceAlertDurationsBeforeEnd } from '@/i18n/priceAlertOptions';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { Icon } from '@/kit/icons/Icon';
import { ErrorText } from '@/kit/text/ErrorText';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { toggleCreatePriceAlertDuration } from '@/store/priceAlerts/choices';
import { selectCreatePriceAlertParams } from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { SMALL_BUTTON_ICON_WIDTH } from '@/theme/buttonSizes';
import { SPACING } from '@/theme/scales';

const selectDurations = (state: RootState) => selectCreatePriceAlertParams(state).durationsBeforeEnd;

/** When an auction alert fires: it needs a time at least. */
export const PriceAlertDurationsBeforeEndSelector = ({ disabled }: { disabled: boolean }) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isMissing = !useAppSelector(selectDurations).length;
  return (
    <View>
      <View style={styles.title}>
        <ScreenSectionTitle withTopMargin={false} label={write('notifications.priceAlerts.alertTiming')} />
        {isMissing && <Icon name="Error" colorRef="error" width={SMALL_BUTTON_ICON_WIDTH} />}
      </View>
      <BottomSheetEmbeddedList
        fullWidth
        multiChoice
        disabled={disabled}
        items={getPriceAlertDurationsBeforeEnd()}
        selectedItemsSelector={selectDurations}
        onPressItem={(duration) => dispatch(toggleCreatePriceAlertDuration(duration))}
      />
      <View style={styles.error}>
        {isMissing && <ErrorText text={translate('notifications.priceAlerts.errorSelectTiming')} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, marginBottom: SPACING.s, marginTop: SPACING.l },
  error: { height: 20, justifyContent: 'flex-end' },
});
