import type { UnknownAction } from '@reduxjs/toolkit';
import { StyleSheet } from 'react-native';
import { PlayerStatusSelector, ProjectionSelector, TrustSelector } from '@/components/filters/ProjectionFilters';
import { PickScorePrices } from '@/constants/analysis';
import { useWrite } from '@/hooks/useWrite';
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
  selectPickScoresFloorPriceFilter,
  selectPickScoresLatestPriceFilter,
  selectPickScoresPricesFilter,
  selectPickScoresTrustIndicator,
} from '@/store/analysis/pickScoresSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';

/** Of the price that the rows show. */
const PRICES = {
  [PickScorePrices.Floor]: {
    title: 'market.seasonSplit.floorPrice',
    selectIsOn: selectPickScoresFloorPriceFilter,
    toggle: toggleFloorPriceFilter,
    range: 'floorPriceRange',
    setRange: setFloorPriceRange,
  },
  [PickScorePrices.LatestValuation]: {
    title: 'market.seasonSplit.lastSalesAverage',
    selectIsOn: selectPickScoresLatestPriceFilter,
    toggle: toggleLatestPriceFilter,
    range: 'latestPriceRange',
    setRange: setLatestPriceRange,
  },
} as const;

/** Narrows the pick scores. Every change counts: the list is asked for anew when the manager pauses. */
export const PickScoresFilters = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const { costRange, playerStatus, playerStatusProbability, ...filters } = useAppSelector(selectPickScoresFilters);
  const price = PRICES[useAppSelector(selectPickScoresPricesFilter)];
  const [min, max] = filters[price.range];
  const currency = useAppSelector(selectPickScoresCurrencyFilter).toUpperCase();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
    noHandle: true,
  });
  const change = (action: UnknownAction) => {
    dispatch(action);
    dispatch(reloadPickScores());
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={write('filters.filters')}
          subtitleSelector={selectPickScoresFiltersSubtitle}
          closeBottomSheet={closeBottomSheet}
          rightIcons={<IconButton neutral icon="Reset" onPress={() => change(resetFilters())} />}
        />
      }
    >
      <SheetScrollView contentContainerStyle={styles.fields}>
        <ListSectionTitle label={write('lineupBuilder.legend.titles.cost')} />
        <BottomSheetRangeSlider
          title={write('lineupBuilder.moreStats.cost')}
          min={0}
          max={100}
          minValue={costRange[0]}
          maxValue={costRange[1]}
          onValueChanged={(...range) => change(setCostRange(range))}
        />
        <PlayerStatusSelector
          selectedItemsSelector={selectPickScorePlayerStatus}
          onPressItem={(status) => change(togglePlayerStatus(status))}
        />
        <ProjectionSelector
          playerStatus={playerStatus}
          playerStatusProbability={playerStatusProbability}
          onValueChanged={(...range) => change(setPlayerStatusProbability(range))}
        />
        <TrustSelector
          selectedItemsSelector={selectPickScoresTrustIndicator}
          onPressItem={(level) => change(toggleTrustIndicator(level))}
        />
        <BottomSheetExpandableToggle
          title={write(price.title)}
          subtitle={write('filters.all')}
          valueSelector={price.selectIsOn}
          onToggle={() => change(price.toggle())}
        >
          <PricesContainer
            minLabel={write('filters.priceFrom', { currency })}
            maxLabel={write('filters.priceTo', { currency })}
            minValue={min}
            maxValue={max}
            setMinValue={(value) => change(price.setRange([value, max]))}
            setMaxValue={(value) => change(price.setRange([min, value]))}
          />
        </BottomSheetExpandableToggle>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: MAIN_CONTAINER_PADDING },
});
