import { StyleSheet, View } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { PricesContainer } from '@/kit/filters/PricesContainer';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { PriceRange } from '@/records/market';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import { BottomSheetCurrencyFilter } from './BottomSheetCurrencyFilter';

interface PriceFilterProps<Toggle extends string, Range extends string> {
  list: ListFilters<Record<Toggle, boolean> & Record<Range, PriceRange> & { localCurrency: Currencies }>;
  title: TextKey;
  /**
   * Name of the filter that stores whether the price is limited. `range` is the name of the filter that stores the
   * limits.
   */
  toggle: Toggle;
  range: Range;
}

const PriceFilter = <Toggle extends string, Range extends string>({
  list: { select, change },
  title,
  toggle,
  range,
}: PriceFilterProps<Toggle, Range>) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(select[toggle]);
  const [min, max] = useAppSelector(select[range]);
  const currency = useAppSelector((state): Currencies => select.localCurrency(state)).toUpperCase();
  const updateFilter = (field: Toggle | Range, value: boolean | PriceRange) =>
    dispatch(change.update({ [field]: value } as never));
  return (
    <BottomSheetExpandableToggle
      title={t(title)}
      valueSelector={select[toggle]}
      onToggle={() => updateFilter(toggle, !isEnabled)}
    >
      <PricesContainer
        minLabel={t('filters.priceFrom', { currency })}
        maxLabel={t('filters.priceTo', { currency })}
        minValue={min}
        maxValue={max}
        setMinValue={(value) => updateFilter(range, [value, max])}
        setMaxValue={(value) => updateFilter(range, [min, value])}
      />
    </BottomSheetExpandableToggle>
  );
};

/** The price filters for a player's cards. */
export const PLAYER_PRICE_FILTERS = [
  ['filters.filterByFloorPrice', 'floorPriceFilterActivated', 'floorPriceRange'],
  ['filters.filterByRecentAveragePrice', 'averagePriceFilterActivated', 'averagePriceRange'],
] as const;

interface PriceFiltersProps<Toggle extends string, Range extends string> extends Pick<
  PriceFilterProps<Toggle, Range>,
  'list'
> {
  prices: readonly (readonly [title: TextKey, toggle: Toggle, range: Range])[];
}

/** Filters for one or more prices, in a currency that the user chooses. */
export const PriceFilters = <Toggle extends string, Range extends string>({
  list,
  prices,
}: PriceFiltersProps<Toggle, Range>) => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.column}>
      <View>
        <ListSectionTitle label={t('filters.prices')} />
        <BottomSheetCurrencyFilter
          currencySelectorFunction={list.select.localCurrency}
          onSelectCurrency={(currency) => dispatch(list.change.updateCurrency(currency))}
        />
      </View>
      {prices.map(([title, toggle, range]) => (
        <PriceFilter key={toggle} list={list} title={title} toggle={toggle} range={range} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: FILTERS_ROW_GAP } });
