import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { useListRequest } from '@/components/filters/useListRequest';
import { CardSeasonTypes } from '@/constants/cards';
import { useWrite } from '@/hooks/useWrite';
import { getAllPositionsSingularFilteredWithPlayerCard } from '@/i18n/positionOptions';
import { getSeasonsAsBottomSheetItems } from '@/i18n/seasonOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetDateRangePicker } from '@/kit/filters/BottomSheetDateRangePicker';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MainRoutes, ScreenProps } from '@/navigation/routeParameters';
import { selectAllFootballSeasonsValues } from '@/store/leagues/selectors';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import * as choices from '@/store/priceGraph/choices';
import { updatePriceGraphShowDirectOffers } from '@/store/priceGraph/priceGraphSlice';
import * as select from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';

/** What a price graph shows. Each choice counts at once. */
export const PlayerStatsPriceFilters = ({ route }: ScreenProps<'PlayerStatsPriceFilters'>) => {
  const { id = '' } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  const seasonsRequest = useListRequest('seasons', seasons);
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}
      MainComponent={MainPage}
      lists={[
        {
          id: 'seasons',
          title: write('filters.selectSeasons'),
          multiChoice: true,
          items: [
            {
              type: 'selectAll' as const,
              label: write('filters.allSeasons'),
              onPress: () => void dispatch(choices.toggleAllSeasonsToPriceGraph(id)),
              selectIsActivated: (state) => select.selectAllPriceGraphSeasonsEnabled(state, id),
            },
            ...getSeasonsAsBottomSheetItems(seasons),
          ],
          selectorFunction: (state) => select.selectPriceGraphSeasons(state, id),
          onPressItem: (season) => void dispatch(choices.toggleSeasonToPriceGraph(id, season)),
          request: seasonsRequest,
        },
      ]}
    />
  );
};

const MainPage = ({ openList }: MainComponentProps) => {
  const { id = '' } = useRoute<RouteProp<MainRoutes, 'PlayerStatsPriceFilters'>>().params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const playerId = useAppSelector((state) => selectPlayerId(state, id)) ?? '';
  const info = useAppSelector((state) => selectPlayerInfo(state, playerId));
  const seasons = useAppSelector((state) => select.selectPriceGraphSeasonsLabel(state, id));
  const positions = getAllPositionsSingularFilteredWithPlayerCard(info?.position && { position: info.position });
  const seasonTypes = [
    { name: write('card.seasonType.all'), value: CardSeasonTypes.All },
    { name: write('card.seasonTypeSingular.inSeason'), value: CardSeasonTypes.InSeason },
    { name: write('card.seasonTypeSingular.classic'), value: CardSeasonTypes.Classic },
  ];
  return (
    <ScrollViewInDynamicList>
      <SegmentedButtonScarcitySelector
        selectedItemsSelector={(state) => select.selectPriceGraphScarcity(state, id)}
        onPressItem={(scarcity) => void dispatch(choices.setPriceGraphScarcity(id, scarcity))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={(state) => select.selectPriceGraphCurrency(state, id)}
        onSelectCurrency={(currency) => void dispatch(choices.setPriceGraphCurrency(id, currency))}
      />
      <BottomSheetPositionFilter<string>
        positions={positions}
        selectorFunction={(state) => select.selectPriceGraphPlayerPositions(state, id)}
        onPressItem={(position) => {
          const offered = positions.map(({ value }) => value);
          void dispatch(choices.togglePositionToPriceGraph(id, position, offered));
        }}
      />
      <SegmentedButton
        data={seasonTypes}
        selector={(state) => select.selectPriceGraphCardSeasonType(state, id)}
        onPressItem={(cardSeasonType) => void dispatch(choices.changePriceGraph(id, { cardSeasonType }))}
      />
      <SubModalButton title={seasons} onPress={() => openList({ listIndex: 0 })} />
      <BottomSheetToggle
        title={write('market.showDirectOffers')}
        valueSelector={(state) => select.selectPriceGraphShowDirectOffers(state, id)}
        onToggle={(value) => void dispatch(updatePriceGraphShowDirectOffers({ routeId: id, value }))}
      />
      <BottomSheetToggle
        title={write('market.showExpiredListings')}
        valueSelector={(state) => select.selectPriceGraphShowExpiredListings(state, id)}
        onToggle={(value) => void dispatch(choices.changePriceGraph(id, { priceGraphShowExpiredListings: value }))}
      />
      <BottomSheetDateRangePicker
        startValueSelector={(state) => select.selectPriceGraphStartDate(state, id)}
        endValueSelector={(state) => select.selectPriceGraphEndDate(state, id)}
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
