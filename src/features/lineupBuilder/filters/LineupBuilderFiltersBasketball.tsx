import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import type { PlayingStatusOptions } from '@/constants/playerStatuses';
import { MAX_PLAYER_AVERAGE_SCORE } from '@/constants/scoreScales';
import { useT } from '@/hooks/useT';
import { getBasketPlayingStatusesOptionsListShort } from '@/i18n/playingStatusOptions';
import { getLineupBuilderBasketballPositions } from '@/i18n/positionOptions';
import type { TextKey } from '@/i18n/translate';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { DynamicBottomSheetList } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { LineupBuilderFiltersRecord } from '@/records/lineupBuilder';
import { updateLineupBuilderFilters } from '@/store/lineupBuilder/actions';
import { selectBasketballCardsTotal } from '@/store/lineupBuilder/americanCandidates';
import { DEFAULT_PLAYER_FILTERS } from '@/store/lineupBuilder/defaults';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderPlayersFilters, selectLineupBuilderPlayersLoading } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import { LegendButton } from './LegendButton';
import { ShowNgPlayers } from './ShowNgPlayers';

const createFilterSelector =
  <Field extends keyof LineupBuilderFiltersRecord>(field: Field) =>
  (state: RootState) =>
    selectLineupBuilderPlayersFilters(state)[field];

/** Each filter's field and title key. The title keys name shorter periods, but their texts are correct. */
const SCORE_FILTERS = [
  ['basketballScoreFiltersL10', 'filters.basketball.filterL5'],
  ['basketballScoreFiltersL40', 'filters.basketball.filterL15'],
  ['basketballScoreFiltersSeason', 'filters.basketball.filterL40'],
] as const;

const FilterSection = ({ title, children }: { title: TextKey; children: ReactNode }) => {
  const t = useT();
  return (
    <View>
      <ListSectionTitle label={t(title)} />
      <View style={styles.fields}>{children}</View>
    </View>
  );
};

const BasketballFiltersMainComponent = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const filters = useAppSelector(selectLineupBuilderPlayersFilters);
  const allowedScarcities = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.allowedScarcities ?? [];
  const updateFilters = (changes: Partial<LineupBuilderFiltersRecord>) => dispatch(updateLineupBuilderFilters(changes));
  return (
    <ScrollViewInDynamicList>
      <ShowNgPlayers />
      {allowedScarcities.length > 1 && (
        <SegmentedButtonScarcitySelector
          withAll
          scarcities={allowedScarcities}
          selectedItemsSelector={createFilterSelector('basketballScarcity')}
          onPressItem={(basketballScarcity) => updateFilters({ basketballScarcity })}
        />
      )}
      <FilterSection title="filters.position">
        <SegmentedButton
          data={getLineupBuilderBasketballPositions()}
          selector={createFilterSelector('basketballPositions')}
          onPressItem={(basketballPositions) => updateFilters({ basketballPositions })}
        />
      </FilterSection>
      <FilterSection title="filters.playingStatus">
        <SegmentedButton<PlayingStatusOptions>
          data={getBasketPlayingStatusesOptionsListShort()}
          selector={createFilterSelector('playingStatus')}
          onPressItem={(playingStatus) => updateFilters({ playingStatus })}
        />
      </FilterSection>
      <FilterSection title="filters.scores">
        {SCORE_FILTERS.map(([field, titleKey]) => (
          <BottomSheetRangeSlider
            key={field}
            title={t(titleKey)}
            min={0}
            max={MAX_PLAYER_AVERAGE_SCORE}
            minValue={filters[field][0]}
            maxValue={filters[field][1]}
            onValueChanged={(...range) => updateFilters({ [field]: range })}
          />
        ))}
      </FilterSection>
    </ScrollViewInDynamicList>
  );
};

/** Bottom sheet that filters the basketball cards available for a lineup. Changes apply automatically. */
export const LineupBuilderFiltersBasketball = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={BasketballFiltersMainComponent}
      lists={[]}
      resultsSelector={selectBasketballCardsTotal}
      resultsLoadingSelector={selectLineupBuilderPlayersLoading}
      AdditionalRightIcons={<LegendButton />}
      onReset={() => dispatch(updateLineupBuilderFilters(DEFAULT_PLAYER_FILTERS))}
    />
  );
};

const styles = StyleSheet.create({ fields: { gap: FILTERS_ROW_GAP } });
