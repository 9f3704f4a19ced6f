import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { CardSeasonTypes } from '@/constants/cards';
import { useT } from '@/hooks/useT';
import { getAllPositionsSingularFilteredWithPlayerCard } from '@/i18n/positionOptions';
import { getSeasonsAsBottomSheetItems } from '@/i18n/seasonOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetDateRangePicker } from '@/kit/filters/BottomSheetDateRangePicker';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MainParamList, ScreenProps } from '@/navigation/routeParameters';
import { selectAllFootballSeasonsValues } from '@/store/leagues/selectors';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import * as choices from '@/store/priceGraph/choices';
import { updatePriceGraphShowDirectOffers } from '@/store/priceGraph/priceGraphSlice';
import * as selectors from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';

/** Filters for a price graph. Changes apply immediately. */
export const PlayerStatsPriceFilters = ({ route }: ScreenProps<'PlayerStatsPriceFilters'>) => {
  const { id = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  const seasonsRequest = useFilterOptionsRequest('seasons', seasons);
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={PriceGraphFilterFields}
      lists={[
        {
          id: 'seasons',
          title: t('filters.selectSeasons'),
          multiChoice: true,
          items: [
            {
              type: 'selectAll' as const,
              label: t('filters.allSeasons'),
              onPress: () => void dispatch(choices.toggleAllSeasonsToPriceGraph(id)),
              selectIsActivated: (state) => selectors.selectAllPriceGraphSeasonsEnabled(state, id),
            },
            ...getSeasonsAsBottomSheetItems(seasons),
          ],
          selectorFunction: (state) => selectors.selectPriceGraphSeasons(state, id),
          onPressItem: (season) => void dispatch(choices.toggleSeasonToPriceGraph(id, season)),
          request: seasonsRequest,
        },
      ]}
    />
  );
};

const PriceGraphFilterFields = ({ openList }: MainComponentProps) => {
  const { id = '' } = useRoute<RouteProp<MainParamList, 'PlayerStatsPriceFilters'>>().params;
  const t = useT();
  const dispatch = useAppDispatch();
  const playerId = useAppSelector((state) => selectPlayerId(state, id)) ?? '';
  const playerInfo = useAppSelector((state) => selectPlayerInfo(state, playerId));
  const seasons = useAppSelector((state) => selectors.selectPriceGraphSeasonsLabel(state, id));
  const positions = getAllPositionsSingularFilteredWithPlayerCard(
    playerInfo?.position && { position: playerInfo.position },
  );
  const seasonTypes = [
    { name: t('card.seasonType.all'), value: CardSeasonTypes.All },
    { name: t('card.seasonTypeSingular.inSeason'), value: CardSeasonTypes.InSeason },
    { name: t('card.seasonTypeSingular.classic'), value: CardSeasonTypes.Classic },
  ];
  return (
    <ScrollViewInDynamicList showsVerticalScrollIndicator={false}>
      <SegmentedButtonScarcitySelector
        selectedItemsSelector={(state) => selectors.selectPriceGraphScarcity(state, id)}
        onPressItem={(scarcity) => void dispatch(choices.setPriceGraphScarcity(id, scarcity))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={(state) => selectors.selectPriceGraphCurrency(state, id)}
        onSelectCurrency={(currency) => void dispatch(choices.setPriceGraphCurrency(id, currency))}
      />
      <BottomSheetPositionFilter<string>
        positions={positions}
        selectorFunction={(state) => selectors.selectPriceGraphPlayerPositions(state, id)}
        onPressItem={(position) => {
          const availablePositions = positions.map(({ value }) => value);
          void dispatch(choices.togglePositionToPriceGraph(id, position, availablePositions));
        }}
      />
      <SegmentedButton
        data={seasonTypes}
        selector={(state) => selectors.selectPriceGraphCardSeasonType(state, id)}
        onPressItem={(cardSeasonType) => void dispatch(choices.updatePriceGraphFilters(id, { cardSeasonType }))}
      />
      <SubModalButton title={seasons} onPress={() => openList({ listIndex: 0 })} />
      <BottomSheetToggle
        title={t('market.showDirectOffers')}
        valueSelector={(state) => selectors.selectPriceGraphShowDirectOffers(state, id)}
        onToggle={(value) => void dispatch(updatePriceGraphShowDirectOffers({ routeId: id, value }))}
      />
      <BottomSheetToggle
        title={t('market.showExpiredListings')}
        valueSelector={(state) => selectors.selectPriceGraphShowExpiredListings(state, id)}
        onToggle={(value) =>
          void dispatch(choices.updatePriceGraphFilters(id, { priceGraphShowExpiredListings: value }))
        }
      />
      <BottomSheetDateRangePicker
        startValueSelector={(state) => selectors.selectPriceGraphStartDate(state, id)}
        endValueSelector={(state) => selectors.selectPriceGraphEndDate(state, id)}
        setStartValue={(priceGraphStartDate, priceGraphEndDate) =>
          void dispatch(choices.setPriceGraphDate(id, { priceGraphStartDate, priceGraphEndDate }))
        }
        setEndValue={(date) => void dispatch(choices.setPriceGraphDate(id, { priceGraphEndDate: date }))}
      />
      <View style={styles.end} />
    </ScrollViewInDynamicList>
  );
};

const styles = StyleSheet.create({ end: { height: FLOATING_BUTTON_TOTAL_HEIGHT } });
