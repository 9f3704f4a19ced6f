import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { FilterRow } from '@/components/filters/FilterRow';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { DisplayFloorPrice } from '@/constants/filters';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { getFloorPriceDisplayOptions } from '@/i18n/lastGamesOptions';
import { getLeaguesWithAll } from '@/i18n/leagueOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetSlider } from '@/kit/filters/BottomSheetSlider';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { PricesContainer } from '@/kit/filters/PricesContainer';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import {
  resetPlayersRankingsFilters,
  selectPlayersRankingsFilters,
  setHidePlayerPicture,
  updatePlayersRankingsFilters as update,
} from '@/store/scouting/playersRankings';
import {
  playersRankingsSheet,
  selectPlayerRankingsHidePlayerPictures,
  selectPlayerRankingsMyPlayersOnly,
  selectPlayerRankingsU23Only,
  selectPlayersRankingsCurrency,
  selectPlayersRankingsFloorPriceFilterActivated,
  selectPlayersRankingsLeague,
  selectPlayersRankingsLeagueLabel,
  selectPlayersRankingsMinimumGamesPlayed,
  selectPlayersRankingsPriceType,
  selectPlayersRankingsScarcity,
  selectPlayersRankingsSport,
  switchPlayersRankingsPrice,
  updatePlayersRankingsCurrency,
  updatePlayersRankingsSport,
} from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { missRates } from '@/store/utils/operations';

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
const LISTS = ['competitions', 'leagues', 'gameweeks'] as const;

const PriceSelector = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { currency, displayFloorPrice, floorPrice } = useAppSelector(selectPlayersRankingsFilters);
  const [min, max] = floorPrice;
  const inCurrency = { currency: currency.toUpperCase() };
  const title = displayFloorPrice ? 'floorPriceTitle' : 'latestValuationTitle';
  return (
    <BottomSheetExpandableToggle
      title={write(`scout.rankings.filters.${title}`)}
      valueSelector={selectPlayersRankingsFloorPriceFilterActivated}
      onToggle={(isOn) => dispatch(switchPlayersRankingsPrice(isOn))}
    >
      <PricesContainer
        minLabel={write('filters.priceFrom', inCurrency)}
        maxLabel={write('filters.priceTo', inCurrency)}
        minValue={min}
        maxValue={max}
        setMinValue={(value) => dispatch(update({ floorPrice: [value, max] }))}
        setMaxValue={(value) => dispatch(update({ floorPrice: [min, value] }))}
      />
    </BottomSheetExpandableToggle>
  );
};

const PlayersRankingsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const sport = useAppSelector(selectPlayersRankingsSport);
  const minimumGamesPlayed = useAppSelector(selectPlayersRankingsMinimumGamesPlayed);
  const hasU23 = useAppSelector(playersRankingsSheet.select.isShown('u23Only'));
  const isBasketball = sport === Sports.VexaloBasketball;
  const open = (name: (typeof LISTS)[number]) => openList({ listIndex: LISTS.indexOf(name) });
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={selectPlayersRankingsSport}
        onPress={(pressed) => void dispatch(updatePlayersRankingsSport(pressed))}
      />
      <BottomSheetSlider
        title={write(isBasketball ? 'filters.maxPtsAverage' : 'filters.minimumPlayedL15')}
        min={0}
        max={isBasketball ? 100 : 15}
        value={minimumGamesPlayed}
        onValueChanged={(value) => dispatch(update({ minimumGamesPlayed: value }))}
      />
      <BottomSheetToggle
        title={write('scout.rankings.filters.hidePlayerPicture')}
        valueSelector={selectPlayerRankingsHidePlayerPictures}
        onToggle={(isHidden) => dispatch(setHidePlayerPicture(isHidden))}
      />
      <BottomSheetToggle
        title={write('scout.rankings.filters.myPlayerOnly')}
        valueSelector={selectPlayerRankingsMyPlayersOnly}
        onToggle={(myPlayerOnly) => dispatch(update({ myPlayerOnly }))}
      />
      {hasU23 && (
        <BottomSheetToggle
          title={write('scout.rankings.filters.u23')}
          valueSelector={selectPlayerRankingsU23Only}
          onToggle={(u23Only) => dispatch(update({ u23Only }))}
        />
      )}
      <FilterRow list={playersRankingsSheet} name="competitions" open={open} />
      <FilterRow list={playersRankingsSheet} name="leagues" open={open} label={selectPlayersRankingsLeagueLabel} />
      <FilterRow list={playersRankingsSheet} name="gameweeks" open={open} />
      <BottomSheetScarcitySelector
        label="filters.scarcity"
        scarcities={[Limited, Rare, SuperRare]}
        selectedItemsSelector={selectPlayersRankingsScarcity}
        onPressItem={(scarcity) => dispatch(update({ scarcity: scarcity as TradableUppercaseScarcities }))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={selectPlayersRankingsCurrency}
        onSelectCurrency={(currency) => dispatch(updatePlayersRankingsCurrency(currency)) || dispatch(missRates())}
      />
      <SegmentedButton
        data={getFloorPriceDisplayOptions()}
        selector={selectPlayersRankingsPriceType}
        onPressItem={(price) => dispatch(update({ displayFloorPrice: price === DisplayFloorPrice.floorPrice }))}
      />
      <PriceSelector />
    </ScrollViewInDynamicList>
  );
};

/** Which players are ranked. Each change counts at once, behind the sheet. */
export const PlayersRankingsFiltersModal = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { competitions, gameweeks } = useFilterLists(playersRankingsSheet);
  const leagues = {
    id: 'leagues',
    title: write('filters.selectLeague'),
    items: getLeaguesWithAll(),
    selectorFunction: selectPlayersRankingsLeague,
    onPressItem: (league: string) => dispatch(update({ league })),
  };
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.advancedFilters')}
      MainComponent={PlayersRankingsFiltersMainComponent}
      lists={[competitions, leagues, gameweeks]}
      onReset={() => dispatch(resetPlayersRankingsFilters())}
    />
  );
};
