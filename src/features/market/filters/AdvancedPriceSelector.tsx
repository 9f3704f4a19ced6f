import { StyleSheet, View } from 'react-native';
import { PriceFilters } from '@/components/filters/PriceFilters';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import type { MarketFiltersRecord } from '@/records/market';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';

const PRICES = [
  ['filters.filterByCurrentPrice', 'currentPriceFilter', 'currentPriceRange'],
  ['filters.filterByFloorPrice', 'floorPriceFilter', 'floorPriceRange'],
  ['filters.filterByRecentAveragePrice', 'averagePriceFilter', 'averagePriceRange'],
] as const;

interface AdvancedPriceSelectorProps {
  list: GameFilters<MarketFiltersRecord>;
  /** Asks for prices under the floor price, in place of prices at it. */
  underFloorLabel?: boolean;
}

/** What cards may cost. */
export const AdvancedPriceSelector = ({ list, underFloorLabel = false }: AdvancedPriceSelectorProps) => {
  const { select, change } = list;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isUnderFloor = useAppSelector(select.underMp);
  const isUnderAverage = useAppSelector(select.underAverage);
  return (
    <View style={styles.column}>
      <PriceFilters list={list} prices={PRICES} />
      <BottomSheetToggle
        title={write(underFloorLabel ? 'filters.filterByUnderFloorPrice' : 'filters.filterByIsFloorPrice')}
        valueSelector={select.underMp}
        onToggle={() => dispatch(change.update({ underMp: !isUnderFloor }))}
      />
      <BottomSheetToggle
        title={write('filters.filterByUnderRecentAverage')}
        valueSelector={select.underAverage}
        onToggle={() => dispatch(change.update({ underAverage: !isUnderAverage }))}
      />
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: FILTERS_ROW_GAP } });
