import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { SportSelector } from '@/components/filters/SportSelector';
import type { Currencies } from '@/constants/currencies';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getRoasterPriceGraphTypes } from '@/i18n/galleryOptions';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { Title } from '@/kit/text/Title';
import type { RosterHistoryRecord } from '@/records/gallery';
import { setCurrencyToRoasterPriceFilters } from '@/store/gallery/gallerySlice';
import {
  getGalleryRoasterPrice,
  getRosterPriceFilterSheet,
  selectRoasterPriceActiveFilters,
  selectRoasterPriceCurrencyFilters,
  selectRoasterPriceFilters,
} from '@/store/gallery/rosterPrice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { toArray } from '@/utils/toArray';
import { ROASTER_PRICE_GRAPH_CONTAINER_HEIGHT, RoasterPriceGraph } from './RoasterPriceGraph';
import { TotalValuation } from './TotalValuation';

interface RosterHistoryRequest {
  /** History in the selected currency, or `undefined` until it has been loaded. */
  currentData?: RosterHistoryRecord;
  isFetching: boolean;
  isUninitialized: boolean;
  refetch: () => unknown;
}

/**
 * Header of the card list, with a graph of the gallery's value, the total value of the cards and a button for the
 * filters.
 */
export const RoasterPriceHeader = ({ id, history }: { id: string; history: RosterHistoryRequest }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const filters = useAppSelector((state) => selectRoasterPriceFilters(state, id));
  const currency = useAppSelector((state) => selectRoasterPriceCurrencyFilters(state, id));
  const { select, list } = getRosterPriceFilterSheet(id);
  const changeCurrency = (newCurrency: Currencies) => {
    dispatch(setCurrencyToRoasterPriceFilters({ id, currency: newCurrency }));
    void dispatch(getGalleryRoasterPrice({ id }));
  };
  const { currentData, isFetching, isUninitialized, refetch } = history;
  const graphPlaceholder =
    isFetching || isUninitialized ? (
      <ContainerSkeleton height={ROASTER_PRICE_GRAPH_CONTAINER_HEIGHT} width="100%" />
    ) : (
      <RequestErrorMessage onRetry={refetch} />
    );
  return (
    <View style={styles.column}>
      <SegmentedButton
        data={getRoasterPriceGraphTypes()}
        selectedItem={filters.graphType}
        onPressItem={(graphType) => dispatch(list.set({ graphType }))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={(state) => selectRoasterPriceCurrencyFilters(state, id)}
        onSelectCurrency={changeCurrency}
      />
      {filters.graphType === 'scarcity' ? (
        <SegmentedButtonScarcitySelector
          withAll
          selectedItemsSelector={select.graphScarcity}
          onPressItem={(graphScarcity) => dispatch(list.set({ graphScarcity }))}
        />
      ) : (
        <SportSelector
          withAll
          selectedItemSelector={select.graphSports}
          onPress={(graphSports) => dispatch(list.set({ graphSports }))}
        />
      )}
      <Title role="heading" size="small">
        {t('gallery.roasterPrice.chart')}
      </Title>
      {currentData ? (
        <RoasterPriceGraph history={toArray(currentData.items)} filters={filters} currencyFilter={currency} />
      ) : (
        graphPlaceholder
      )}
      <Title role="heading" size="small">
        {`${t('gallery.roasterPrice.totalTitle')} (${t(`sportsShort.${filters.sport}`)})`}
      </Title>
      <TotalValuation id={id} />
      <View style={styles.filters}>
        <FilledButton
          neutral
          autoWidth
          icon="FilterAlt"
          title={t('filters.filters')}
          notificationCountSelector={(state) => selectRoasterPriceActiveFilters(state, id)}
          onPress={() => push('RoasterPriceFilters', { id })}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  filters: { flexDirection: 'row', justifyContent: 'flex-end' },
});
