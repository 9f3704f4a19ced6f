import { StyleSheet, View } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { PricesContainer } from '@/kit/filters/PricesContainer';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { PriceRange } from '@/records/market';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import { BottomSheetCurrencyFilter } from './BottomSheetCurrencyFilter';

interface PriceFilterProps<Toggle extends string, Range extends string> {
  list: GameFilters<Record<Toggle, boolean> & Record<Range, PriceRange> & { localCurrency: Currencies }>;
  title: TextKey;
  /** The filters that hold its switch and its bounds. */
  toggle: Toggle;
  range: Range;
}

const PriceFilter = <Toggle extends string, Range extends string>({
  list: { select, change },
  title,
  toggle,
  range,
}: PriceFilterProps<Toggle, Range>) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(select[toggle]);
  const [min, max] = useAppSelector(select[range]);
  const currency = useAppSelector((state): Currencies => select.localCurrency(state)).toUpperCase();
  const update = (field: Toggle | Range, value: boolean | PriceRange) =>
    dispatch(change.update({ [field]: value } as never));
  return (
    <BottomSheetExpandableToggle
      title={write(title)}
      valueSelector={select[toggle]}
      onToggle={() => update(toggle, !isOn)}
    >
      <PricesContainer
        minLabel={write('filters.priceFrom', { currency })}
        maxLabel={write('filters.priceTo', { currency })}
        minValue={min}
        maxValue={max}
        setMinValue={(value) => update(range, [value, max])}
        setMaxValue={(value) => update(range, [min, value])}
      />
    </BottomSheetExpandableToggle>
  );
};

/** Of a player's cards. */
export const PLAYER_PRICES = [
  ['filters.filterByFloorPrice', 'floorPriceFilterActivated', 'floorPriceRange'],
  ['filters.filterByRecentAveragePrice', 'averagePriceFilterActivated', 'averagePriceRange'],
] as const;

interface PriceFiltersProps<Toggle extends string, Range extends string> extends Pick<
  PriceFilterProps<Toggle, Range>,
  'list'
> {
  prices: readonly (readonly [title: TextKey, toggle: Toggle, range: Range])[];
}

/** Each price that can be filtered by, in the currency of one's choice. */
export const PriceFilters = <Toggle extends string, Range extends string>({
  list,
  prices,
}: PriceFiltersProps<Toggle, Range>) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.column}>
      <View>
        <ListSectionTitle label={write('filters.prices')} />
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
