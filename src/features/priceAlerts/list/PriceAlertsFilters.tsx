import { BottomSheetPlayingStatusFilter } from '@/components/filters/BottomSheetPlayingStatusFilter';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import type { CardSpecialAttributes } from '@/constants/cards';
import { useT } from '@/hooks/useT';
import type { OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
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
  priceAlertFilters,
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
  selectedItemSelector: SelectedItemsSelector<CardSpecialAttributes>;
  onPress: OnPressItem<CardSpecialAttributes>;
  multiChoice?: boolean;
}

const CardSpecialAttributesSelector = ({
  selectedItemSelector,
  onPress,
  multiChoice = false,
}: CardSpecialAttributesSelectorProps) => {
  const t = useT();
  return (
    <BottomSheetEmbeddedList
      multiChoice={multiChoice}
      label={t('card.cardEdition')}
      items={getCardSpecialAttributesList()}
      selectedItemsSelector={selectedItemSelector}
      onPressItem={onPress}
    />
  );
};

const { select } = priceAlertFilters;
const [SEASONS_LIST_INDEX, COMPETITIONS_LIST_INDEX, TEAMS_LIST_INDEX] = [0, 1, 2];

const PriceAlertsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { cardEditions, playingStatuses, positions, scarcities } = useAppSelector(selectPriceAlertsFilters);
  const renderSectionTitle = (key: TextKey) => <ListSectionTitle label={t(key)} />;
  return (
    <ScrollViewInDynamicList>
      {renderSectionTitle('filters.scarcityAndSeason')}
      <SportSelector
        selectedItemSelector={(state) => selectPriceAlertsFilters(state).sport}
        onPress={(sport) => dispatch(updatePriceAlertsFilters({ sport }))}
      />
      <BottomSheetScarcitySelector
        noLabel
        multiChoice
        selectedItemsSelector={selectPriceAlertsScarcities}
        // Scarcities are filtered on the device, so the list isn't refetched.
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
        onPress={() => openList({ listIndex: SEASONS_LIST_INDEX })}
      />
      <CardSpecialAttributesSelector
        multiChoice
        selectedItemSelector={select.cardEditions}
        onPress={(edition) =>
          dispatch(updatePriceAlertsFilters({ cardEditions: getNewValuesOnPressItem(cardEditions, edition) }))
        }
      />
      {renderSectionTitle('filters.competitionEligibility')}
      <SubModalButton
        subtitleSelector={selectPriceAlertsEligibleCompetitionSubtitle}
        onPress={() => openList({ listIndex: COMPETITIONS_LIST_INDEX })}
      />
      {renderSectionTitle('filters.positionStatusAndClub')}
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
        onPressItem={(playingStatus) =>
          dispatch(
            updatePriceAlertsFilters({ playingStatuses: getNewValuesOnPressItem(playingStatuses, playingStatus) }),
          )
        }
      />
      <SubModalButton
        subtitleSelector={selectPriceAlertsTeamsLabel}
        onPress={() => openList({ listIndex: TEAMS_LIST_INDEX })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Filters for the user's list of price alerts. Changes apply immediately. */
export const PriceAlertsFilters = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { seasons, competitions, teams } = useFilterLists(priceAlertFilters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('scout.priceAlertsFilters')}
      MainComponent={PriceAlertsFiltersMainComponent}
      lists={[seasons, competitions, teams]}
      resultsSelector={selectPriceAlertsNumber}
      resultsLoadingSelector={selectPriceAlertsAreLoading}
      onReset={() => dispatch(updatePriceAlertsFilters(DEFAULT_PRICE_ALERTS_FILTERS))}
    />
  );
};
