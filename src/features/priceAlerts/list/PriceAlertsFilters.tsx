import { BottomSheetPlayingStatusFilter } from '@/components/filters/BottomSheetPlayingStatusFilter';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import type { CardSpecialAttributes } from '@/constants/cards';
import { useWrite } from '@/hooks/useWrite';
import type { OnPressItem, SelectedItems } from '@/i18n/listItems';
import { getFootballPlayingStatuses } from '@/i18n/playingStatusOptions';
import { getFootballPositions } from '@/i18n/positionOptions';
import { getCardSpecialAttributesList } from '@/i18n/priceAlertOptions';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import {
  DEFAULT_PRICE_ALERTS_FILTERS,
  selectPriceAlertsFilters,
  setPriceAlertsFilters,
  updatePriceAlertsFilters,
} from '@/store/priceAlerts/list';
import {
  priceAlertsSheet,
  selectPriceAlertsAreLoading,
  selectPriceAlertsEligibleCompetitionSubtitle,
  selectPriceAlertsNumber,
  selectPriceAlertsScarcities,
  selectPriceAlertsSeasonsLabel,
  selectPriceAlertsTeamsLabel,
} from '@/store/priceAlerts/listSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

interface CardSpecialAttributesSelectorProps {
  selectedItemSelector: SelectedItems<CardSpecialAttributes>;
  onPress: OnPressItem<CardSpecialAttributes>;
  multiChoice?: boolean;
}

const CardSpecialAttributesSelector = ({
  selectedItemSelector,
  onPress,
  multiChoice = false,
}: CardSpecialAttributesSelectorProps) => {
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      multiChoice={multiChoice}
      label={write('card.cardEdition')}
      items={getCardSpecialAttributesList()}
      selectedItemsSelector={selectedItemSelector}
      onPressItem={onPress}
    />
  );
};

const { select } = priceAlertsSheet;
const [SEASONS, COMPETITIONS, TEAMS] = [0, 1, 2];

const PriceAlertsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { cardEditions, playingStatuses, positions, scarcities } = useAppSelector(selectPriceAlertsFilters);
  const title = (key: TextKey) => <ListSectionTitle label={write(key)} />;
  return (
    <ScrollViewInDynamicList>
      {title('filters.scarcityAndSeason')}
      <SportSelector
        selectedItemSelector={(state) => selectPriceAlertsFilters(state).sport}
        onPress={(sport) => dispatch(updatePriceAlertsFilters({ sport }))}
      />
      <BottomSheetScarcitySelector
        noLabel
        multiChoice
        selectedItemsSelector={selectPriceAlertsScarcities}
        // The list is narrowed to them on the device.
        onPressItem={(scarcity) =>
          dispatch(
            setPriceAlertsFilters({
              scarcities: getNewValuesOnPressItem(scarcities, scarcity as (typeof scarcities)[number]),
            }),
          )
        }
      />
      <SubModalButton
        subtitleSelector={selectPriceAlertsSeasonsLabel}
        onPress={() => openList({ listIndex: SEASONS })}
      />
      <CardSpecialAttributesSelector
        multiChoice
        selectedItemSelector={select.cardEditions}
        onPress={(edition) =>
          dispatch(updatePriceAlertsFilters({ cardEditions: getNewValuesOnPressItem(cardEditions, edition) }))
        }
      />
      {title('filters.competitionEligibility')}
      <SubModalButton
        subtitleSelector={selectPriceAlertsEligibleCompetitionSubtitle}
        onPress={() => openList({ listIndex: COMPETITIONS })}
      />
      {title('filters.positionStatusAndClub')}
      <BottomSheetPositionFilter
        noLabel
        positions={getFootballPositions()}
        selectorFunction={select.positions}
        onPressItem={(position) =>
          dispatch(updatePriceAlertsFilters({ positions: getNewValuesOnPressItem(positions, position) }))
        }
      />
      <BottomSheetPlayingStatusFilter
        noLabel
        playingStatuses={getFootballPlayingStatuses()}
        selectorFunction={select.playingStatuses}
        onPressItem={(status) =>
          dispatch(updatePriceAlertsFilters({ playingStatuses: getNewValuesOnPressItem(playingStatuses, status) }))
        }
      />
      <SubModalButton subtitleSelector={selectPriceAlertsTeamsLabel} onPress={() => openList({ listIndex: TEAMS })} />
    </ScrollViewInDynamicList>
  );
};

/** Which alerts the manager's list shows. Each change counts at once, behind the sheet. */
export const PriceAlertsFilters = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { seasons, competitions, teams } = useFilterLists(priceAlertsSheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('scout.priceAlertsFilters')}
      MainComponent={PriceAlertsFiltersMainComponent}
      lists={[seasons, competitions, teams]}
      resultsSelector={selectPriceAlertsNumber}
      resultsLoadingSelector={selectPriceAlertsAreLoading}
      onReset={() => dispatch(updatePriceAlertsFilters(DEFAULT_PRICE_ALERTS_FILTERS))}
    />
  );
};
