import { StyleSheet, View } from 'react-native';
import { PriceFilters } from '@/components/filters/PriceFilters';
import { useT } from '@/hooks/useT';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import type { MarketFiltersRecord } from '@/records/market';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';

const PRICE_FILTERS = [
  ['filters.filterByCurrentPrice', 'currentPriceFilter', 'currentPriceRange'],
  ['filters.filterByFloorPrice', 'floorPriceFilter', 'floorPriceRange'],
  ['filters.filterByRecentAveragePrice', 'averagePriceFilter', 'averagePriceRange'],
] as const;

interface AdvancedPriceSelectorProps {
  list: ListFilters<MarketFiltersRecord>;
  /** Whether the floor price toggle is labeled "Is under floor price" instead of "Is floor price". */
  underFloorLabel?: boolean;
}

/** Price filters for cards. */
export const AdvancedPriceSelector = ({ list, underFloorLabel = false }: AdvancedPriceSelectorProps) => {
  const { select, change } = list;
  const t = useT();
  const dispatch = useAppDispatch();
  const isUnderFloor = useAppSelector(select.underMp);
  const isUnderAverage = useAppSelector(select.underAverage);
  return (
    <View style={styles.column}>
      <PriceFilters list={list} prices={PRICE_FILTERS} />
      <BottomSheetToggle
        title={t(underFloorLabel ? 'filters.filterByUnderFloorPrice' : 'filters.filterByIsFloorPrice')}
        valueSelector={select.underMp}
        onToggle={() => dispatch(change.update({ underMp: !isUnderFloor }))}
      />
      <BottomSheetToggle
        title={t('filters.filterByUnderRecentAverage')}
        valueSelector={select.underAverage}
        onToggle={() => dispatch(change.update({ underAverage: !isUnderAverage }))}
      />
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: FILTERS_ROW_GAP } });
