import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import type { PlayingStatusOptions } from '@/constants/playerStatuses';
import { MAX_PLAYER_AVERAGE_SCORE } from '@/constants/scoreScales';
import { useWrite } from '@/hooks/useWrite';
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

const select =
  <Field extends keyof LineupBuilderFiltersRecord>(field: Field) =>
  (state: RootState) =>
    selectLineupBuilderPlayersFilters(state)[field];

/** Their names come from when the windows were shorter. */
const AVERAGES = [
  ['basketballScoreFiltersL10', 'filters.basketball.filterL5'],
  ['basketballScoreFiltersL40', 'filters.basketball.filterL15'],
  ['basketballScoreFiltersSeason', 'filters.basketball.filterL40'],
] as const;

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => {
  const write = useWrite();
  return (
    <View>
      <ListSectionTitle label={write(title)} />
      <View style={styles.fields}>{children}</View>
    </View>
  );
};

const BasketballFiltersMainComponent = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const filters = useAppSelector(selectLineupBuilderPlayersFilters);
  const allowed = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.allowedScarcities ?? [];
  const change = (changes: Partial<LineupBuilderFiltersRecord>) => dispatch(updateLineupBuilderFilters(changes));
  return (
    <ScrollViewInDynamicList>
      <ShowNgPlayers />
      {allowed.length > 1 && (
        <SegmentedButtonScarcitySelector
          withAll
          scarcities={allowed}
          selectedItemsSelector={select('basketballScarcity')}
          onPressItem={(basketballScarcity) => change({ basketballScarcity })}
        />
      )}
      <Section title="filters.position">
        <SegmentedButton
          data={getLineupBuilderBasketballPositions()}
          selector={select('basketballPositions')}
          onPressItem={(basketballPositions) => change({ basketballPositions })}
        />
      </Section>
      <Section title="filters.playingStatus">
        <SegmentedButton<PlayingStatusOptions>
          data={getBasketPlayingStatusesOptionsListShort()}
          selector={select('playingStatus')}
          onPressItem={(playingStatus) => change({ playingStatus })}
        />
      </Section>
      <Section title="filters.scores">
        {AVERAGES.map(([field, title]) => (
          <BottomSheetRangeSlider
            key={field}
            title={write(title)}
            min={0}
            max={MAX_PLAYER_AVERAGE_SCORE}
            minValue={filters[field][0]}
            maxValue={filters[field][1]}
            onValueChanged={(...range) => change({ [field]: range })}
          />
        ))}
      </Section>
    </ScrollViewInDynamicList>
  );
};

/** Narrows the basketball cards to pick from. Each change counts at once. */
export const LineupBuilderFiltersBasketball = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}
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
