import type { UnknownAction } from '@reduxjs/toolkit';
import { StyleSheet } from 'react-native';
import { PlayerStatusSelector, ProjectionSelector, TrustSelector } from '@/components/filters/ProjectionFilters';
import { PickScorePrices } from '@/constants/analysis';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { PricesContainer } from '@/kit/filters/PricesContainer';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { reloadPickScores } from '@/store/analysis/choices';
import {
  resetFilters,
  setCostRange,
  setFloorPriceRange,
  setLatestPriceRange,
  setPlayerStatusProbability,
  toggleFloorPriceFilter,
  toggleLatestPriceFilter,
  togglePlayerStatus,
  toggleTrustIndicator,
} from '@/store/analysis/pickScorePrefSlice';
import {
  selectPickScorePlayerStatus,
  selectPickScoresCurrencyFilter,
  selectPickScoresFilters,
  selectPickScoresFiltersSubtitle,
  selectHasPickScoresFloorPriceFilter,
  selectHasPickScoresLatestPriceFilter,
  selectPickScoresPricesFilter,
  selectPickScoresTrustIndicator,
} from '@/store/analysis/pickScoresSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';

/** The filter for each of the two prices that rows can show. */
const PRICE_FILTERS = {
  [PickScorePrices.Floor]: {
    title: 'market.seasonSplit.floorPrice',
    selectIsOn: selectHasPickScoresFloorPriceFilter,
    toggle: toggleFloorPriceFilter,
    range: 'floorPriceRange',
    setRange: setFloorPriceRange,
  },
  [PickScorePrices.LatestValuation]: {
    title: 'market.seasonSplit.lastSalesAverage',
    selectIsOn: selectHasPickScoresLatestPriceFilter,
    toggle: toggleLatestPriceFilter,
    range: 'latestPriceRange',
    setRange: setLatestPriceRange,
  },
} as const;

/** Filters for the pick scores. The list is refetched once the user stops changing them. */
export const PickScoresFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const { costRange, playerStatus, playerStatusProbability, ...filters } = useAppSelector(selectPickScoresFilters);
  const priceFilter = PRICE_FILTERS[useAppSelector(selectPickScoresPricesFilter)];
  const [minPrice, maxPrice] = filters[priceFilter.range];
  const currency = useAppSelector(selectPickScoresCurrencyFilter).toUpperCase();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
    noHandle: true,
  });
  const dispatchAndRefetch = (action: UnknownAction) => {
    dispatch(action);
    dispatch(reloadPickScores());
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={t('filters.filters')}
          subtitleSelector={selectPickScoresFiltersSubtitle}
          closeBottomSheet={closeBottomSheet}
          rightIcons={<IconButton neutral icon="Reset" onPress={() => dispatchAndRefetch(resetFilters())} />}
        />
      }
    >
      <SheetScrollView contentContainerStyle={styles.fields}>
        <ListSectionTitle label={t('lineupBuilder.legend.titles.cost')} />
        <BottomSheetRangeSlider
          title={t('lineupBuilder.moreStats.cost')}
          min={0}
          max={100}
          minValue={costRange[0]}
          maxValue={costRange[1]}
          onValueChanged={(...range) => dispatchAndRefetch(setCostRange(range))}
        />
        <PlayerStatusSelector
          selectedItemsSelector={selectPickScorePlayerStatus}
          onPressItem={(status) => dispatchAndRefetch(togglePlayerStatus(status))}
        />
        <ProjectionSelector
          playerStatus={playerStatus}
          playerStatusProbability={playerStatusProbability}
          onValueChanged={(...range) => dispatchAndRefetch(setPlayerStatusProbability(range))}
        />
        <TrustSelector
          selectedItemsSelector={selectPickScoresTrustIndicator}
          onPressItem={(level) => dispatchAndRefetch(toggleTrustIndicator(level))}
        />
        <BottomSheetExpandableToggle
          title={t(priceFilter.title)}
          subtitle={t('filters.all')}
          valueSelector={priceFilter.selectIsOn}
          onToggle={() => dispatchAndRefetch(priceFilter.toggle())}
        >
          <PricesContainer
            minLabel={t('filters.priceFrom', { currency })}
            maxLabel={t('filters.priceTo', { currency })}
            minValue={minPrice}
            maxValue={maxPrice}
            setMinValue={(value) => dispatchAndRefetch(priceFilter.setRange([value, maxPrice]))}
            setMaxValue={(value) => dispatchAndRefetch(priceFilter.setRange([minPrice, value]))}
          />
        </BottomSheetExpandableToggle>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: MAIN_CONTAINER_PADDING },
});
