import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { getPricesOptions } from '@/i18n/pickScoreOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import {
  reloadPickScores,
  updatePickScoresCurrency,
  updatePickScoresPreferences,
  updatePickScoresDisplayedPrice,
} from '@/store/analysis/choices';
import {
  selectPickScoresCurrencyFilter,
  selectArePickScorePicturesHidden,
  selectPickScoresPricesFilter,
  selectPickScoresScarcitiesFilters,
} from '@/store/analysis/pickScoresSelectors';
import { useAppDispatch } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';

/** Display preferences for the pick scores. Changes take effect immediately and are persisted. */
export const PickScoresPreferences = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={t('filters.displayPreference')} closeBottomSheet={close} />
      <View style={styles.fields}>
        <BottomSheetToggle
          title={t('lineupBuilder.preferences.hidePlayerPicture')}
          valueSelector={selectArePickScorePicturesHidden}
          onToggle={(hidePlayerPicture) => dispatch(updatePickScoresPreferences({ hidePlayerPicture }))}
        />
        <ListSectionTitle label={t('filters.prices')} />
        <SegmentedButtonScarcitySelector
          selectedItemsSelector={selectPickScoresScarcitiesFilters}
          onPressItem={(scarcity) => {
            dispatch(updatePickScoresPreferences({ scarcities: [scarcity] }));
            dispatch(reloadPickScores());
          }}
        />
        <BottomSheetCurrencyFilter
          currencySelectorFunction={selectPickScoresCurrencyFilter}
          onSelectCurrency={(currency) => dispatch(updatePickScoresCurrency(currency))}
        />
        <SegmentedButton
          data={getPricesOptions()}
          selector={selectPickScoresPricesFilter}
          onPressItem={(price) => dispatch(updatePickScoresDisplayedPrice(price))}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: MAIN_CONTAINER_PADDING },
});
