import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import {
  selectManagerStatsCurrencyFilters,
  selectManagerStatsSport,
  setManagerStatsFilters,
} from '@/store/gallery/gallerySlice';
import { useAppDispatch } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** Selects the sport and currency of the manager's stats. */
export const ManagerStatsFilters = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.column}>
      <SportSelector
        withAll
        selectedItemSelector={(state) => selectManagerStatsSport(state, id)}
        onPress={(sport) => dispatch(setManagerStatsFilters({ id, filters: { sports: sport } }))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={(state) => selectManagerStatsCurrencyFilters(state, id)}
        onSelectCurrency={(currency) => dispatch(setManagerStatsFilters({ id, filters: { currency } }))}
      />
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: SPACING.m } });
