import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { FilterRow } from '@/components/filters/FilterRow';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { DisplayFloorPrice } from '@/constants/filters';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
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
  updatePlayersRankingsFilters as updateFilters,
} from '@/store/scouting/playersRankings';
import {
  playersRankingsFilters,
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
  setPlayersRankingsPriceFilterEnabled,
  updatePlayersRankingsCurrency,
  updatePlayersRankingsSport,
} from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { reportMissingExchangeRates } from '@/store/utils/operations';

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
const FILTER_LIST_NAMES = ['competitions', 'leagues', 'gameweeks'] as const;

const PriceSelector = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { currency, displayFloorPrice, floorPrice } = useAppSelector(selectPlayersRankingsFilters);
  const [minPrice, maxPrice] = floorPrice;
  const textValues = { currency: currency.toUpperCase() };
  const titleKey = displayFloorPrice ? 'floorPriceTitle' : 'latestValuationTitle';
  return (
    <BottomSheetExpandableToggle
      title={t(`scout.rankings.filters.${titleKey}`)}
      valueSelector={selectPlayersRankingsFloorPriceFilterActivated}
      onToggle={(isOn) => dispatch(setPlayersRankingsPriceFilterEnabled(isOn))}
    >
      <PricesContainer
        minLabel={t('filters.priceFrom', textValues)}
        maxLabel={t('filters.priceTo', textValues)}
        minValue={minPrice}
        maxValue={maxPrice}
        setMinValue={(value) => dispatch(updateFilters({ floorPrice: [value, maxPrice] }))}
        setMaxValue={(value) => dispatch(updateFilters({ floorPrice: [minPrice, value] }))}
      />
    </BottomSheetExpandableToggle>
  );
};

const PlayersRankingsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const sport = useAppSelector(selectPlayersRankingsSport);
  // Minimum number of games played or, in basketball, the maximum average score.
  const minimumGamesPlayed = useAppSelector(selectPlayersRankingsMinimumGamesPlayed);
  const isU23FilterShown = useAppSelector(playersRankingsFilters.select.isShown('u23Only'));
  const isBasketball = sport === Sports.VexaloBasketball;
  const openFilterList = (name: (typeof FILTER_LIST_NAMES)[number]) =>
    openList({ listIndex: FILTER_LIST_NAMES.indexOf(name) });
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={selectPlayersRankingsSport}
        onPress={(pressedSport) => void dispatch(updatePlayersRankingsSport(pressedSport))}
      />
      <BottomSheetSlider
        title={t(isBasketball ? 'filters.maxPtsAverage' : 'filters.minimumPlayedL15')}
        min={0}
        max={isBasketball ? 100 : 15}
        value={minimumGamesPlayed}
        onValueChanged={(value) => dispatch(updateFilters({ minimumGamesPlayed: value }))}
      />
      <BottomSheetToggle
        title={t('scout.rankings.filters.hidePlayerPicture')}
        valueSelector={selectPlayerRankingsHidePlayerPictures}
        onToggle={(isHidden) => dispatch(setHidePlayerPicture(isHidden))}
      />
      <BottomSheetToggle
        title={t('scout.rankings.filters.myPlayerOnly')}
        valueSelector={selectPlayerRankingsMyPlayersOnly}
        onToggle={(myPlayerOnly) => dispatch(updateFilters({ myPlayerOnly }))}
      />
      {isU23FilterShown && (
        <BottomSheetToggle
          title={t('scout.rankings.filters.u23')}
          valueSelector={selectPlayerRankingsU23Only}
          onToggle={(u23Only) => dispatch(updateFilters({ u23Only }))}
        />
      )}
      <FilterRow list={playersRankingsFilters} name="competitions" open={openFilterList} />
      <FilterRow
        list={playersRankingsFilters}
        name="leagues"
        open={openFilterList}
        label={selectPlayersRankingsLeagueLabel}
      />
      <FilterRow list={playersRankingsFilters} name="gameweeks" open={openFilterList} />
      <BottomSheetScarcitySelector
        label="filters.scarcity"
        scarcities={[Limited, Rare, SuperRare]}
        selectedItemsSelector={selectPlayersRankingsScarcity}
        onPressItem={(scarcity) => dispatch(updateFilters({ scarcity: scarcity as TradableUppercaseScarcities }))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={selectPlayersRankingsCurrency}
        onSelectCurrency={(currency) =>
          dispatch(updatePlayersRankingsCurrency(currency)) || dispatch(reportMissingExchangeRates())
        }
      />
      <SegmentedButton
        data={getFloorPriceDisplayOptions()}
        selector={selectPlayersRankingsPriceType}
        onPressItem={(priceType) =>
          dispatch(updateFilters({ displayFloorPrice: priceType === DisplayFloorPrice.floorPrice }))
        }
      />
      <PriceSelector />
    </ScrollViewInDynamicList>
  );
};

/** Filters of the player rankings. Changes apply automatically. */
export const PlayersRankingsFiltersModal = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { competitions, gameweeks } = useFilterLists(playersRankingsFilters);
  const leagues = {
    id: 'leagues',
    title: t('filters.selectLeague'),
    items: getLeaguesWithAll(),
    selectorFunction: selectPlayersRankingsLeague,
    onPressItem: (league: string) => dispatch(updateFilters({ league })),
  };
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.advancedFilters')}
      MainComponent={PlayersRankingsFiltersMainComponent}
      lists={[competitions, leagues, gameweeks]}
      onReset={() => dispatch(resetPlayersRankingsFilters())}
    />
  );
};
