import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { PricesContainer } from '@/kit/filters/PricesContainer';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sheetSizes';
import { upperFirst } from '@/utils/upperFirst';
import type { FilterProps } from './filteredList';

/** Each price that can be filtered by: its switch and its bounds. */
const PRICES = [
  ['filters.filterByCurrentPrice', 'currentPriceFilter', 'currentPriceRange'],
  ['filters.filterByFloorPrice', 'bmpFilter', 'bmpRange'],
  ['filters.filterByRecentAveragePrice', 'averagePriceFilter', 'averagePriceRange'],
] as const;

interface PriceFilterProps extends FilterProps {
  title: TextKey;
  toggle: (typeof PRICES)[number][1];
  range: (typeof PRICES)[number][2];
}

const PriceFilter = ({ list: { select, change }, title, toggle, range }: PriceFilterProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(select[toggle]);
  const [min, max] = useAppSelector(select[range]);
  const currency = useAppSelector(select.localCurrency).toUpperCase();
  return (
    <BottomSheetExpandableToggle
      title={upperFirst(translate(title))}
      valueSelector={select[toggle]}
      onToggle={() => dispatch(change.update({ [toggle]: !isOn }))}
    >
      <PricesContainer
        minLabel={upperFirst(translate('filters.priceFrom', { currency }))}
        maxLabel={upperFirst(translate('filters.priceTo', { currency }))}
        minValue={min}
        maxValue={max}
        setMinValue={(value) => dispatch(change.update({ [range]: [value, max] }))}
        setMaxValue={(value) => dispatch(change.update({ [range]: [min, value] }))}
      />
    </BottomSheetExpandableToggle>
  );
};

interface AdvancedPriceSelectorProps extends FilterProps {
  /** Asks for prices under the floor price, in place of prices at it. */
  underFloorLabel?: boolean;
}

/** What cards may cost, in the currency of one's choice. */
export const AdvancedPriceSelector = ({ list, underFloorLabel = false }: AdvancedPriceSelectorProps) => {
  const { select, change } = list;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isUnderFloor = useAppSelector(select.underMp);
  const isUnderAverage = useAppSelector(select.underAverage);
  return (
    <View style={styles.column}>
      <View>
        <ListSectionTitle label={upperFirst(translate('filters.prices'))} />
        <BottomSheetCurrencyFilter
          currencySelectorFunction={select.localCurrency}
          onSelectCurrency={(currency) => dispatch(change.updateCurrency(currency))}
        />
      </View>
      {PRICES.map(([title, toggle, range]) => (
        <PriceFilter key={toggle} list={list} title={title} toggle={toggle} range={range} />
      ))}
      <BottomSheetToggle
        title={upperFirst(
          translate(underFloorLabel ? 'filters.filterByUnderFloorPrice' : 'filters.filterByIsFloorPrice'),
        )}
        valueSelector={select.underMp}
        onToggle={() => dispatch(change.update({ underMp: !isUnderFloor }))}
      />
      <BottomSheetToggle
        title={upperFirst(translate('filters.filterByUnderRecentAverage'))}
        valueSelector={select.underAverage}
        onToggle={() => dispatch(change.update({ underAverage: !isUnderAverage }))}
      />
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: FILTERS_ROW_GAP } });
