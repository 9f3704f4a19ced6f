import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { DisplayFloorPrice } from '@/constants/filters';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useLocale } from '@/hooks/useLocale';
import { useWrite } from '@/hooks/useWrite';
import { getFloorPriceDisplayOptions } from '@/i18n/lastGamesOptions';
import { getLeaguesWithAll } from '@/i18n/leagueOptions';
import type { TextKey } from '@/i18n/translate';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetSlider } from '@/kit/filters/BottomSheetSlider';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { PricesContainer } from '@/kit/filters/PricesContainer';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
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
  selectPlayersRankingsEligibleCompetitionSubtitle,
  selectPlayersRankingsFloorPriceFilterActivated,
  selectPlayersRankingsGameweekFilterLabel,
  selectPlayersRankingsLeague,
  selectPlayersRankingsLeagueLabel,
  selectPlayersRankingsMinimumGamesPlayed,
  selectPlayersRankingsPriceType,
  selectPlayersRankingsScarcity,
  selectPlayersRankingsSport,
  updatePlayersRankingsCurrency,
  updatePlayersRankingsSport,
} from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
const [COMPETITIONS, LEAGUES, GAMEWEEKS] = [0, 1, 2];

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
      onToggle={(floorPriceActivated) => dispatch(update({ floorPriceActivated }))}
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
  useLocale(); // in which the options are written
  const sport = useAppSelector(selectPlayersRankingsSport);
  const minimumGamesPlayed = useAppSelector(selectPlayersRankingsMinimumGamesPlayed);
  const isFootball = sport === Sports.VexaloFootball;
  const isBasketball = sport === Sports.VexaloBasketball;
  const row = (title: TextKey, label: (state: RootState) => string, listIndex: number) => (
    <SubModalButton title={write(title)} subtitleSelector={label} onPress={() => openList({ listIndex })} />
  );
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
      {isFootball && (
        <>
          <BottomSheetToggle
            title={write('scout.rankings.filters.u23')}
            valueSelector={selectPlayerRankingsU23Only}
            onToggle={(u23Only) => dispatch(update({ u23Only }))}
          />
          {row('filters.eligibleCompetitions', selectPlayersRankingsEligibleCompetitionSubtitle, COMPETITIONS)}
          {row('filters.league', selectPlayersRankingsLeagueLabel, LEAGUES)}
          {row('filters.playsGW', selectPlayersRankingsGameweekFilterLabel, GAMEWEEKS)}
        </>
      )}
      <BottomSheetScarcitySelector
        label="filters.scarcity"
        scarcities={[Limited, Rare, SuperRare]}
        selectedItemsSelector={selectPlayersRankingsScarcity}
        onPressItem={(scarcity) => dispatch(update({ scarcity: scarcity as TradableUppercaseScarcities }))}
      />
      <BottomSheetCurrencyFilter
        currencySelectorFunction={selectPlayersRankingsCurrency}
        onSelectCurrency={(currency) => dispatch(updatePlayersRankingsCurrency(currency))}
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
