import { View, StyleSheet } from 'react-native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { PlayerStatusSelector, ProjectionSelector, TrustSelector } from '@/components/filters/ProjectionFilters';
import { ScoreAndParticipationSelectors } from '@/components/filters/ScoreAndParticipationSelectors';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { useWrite } from '@/hooks/useWrite';
import { getLineupBuilderAvailabilityStatus } from '@/i18n/lineupBuilderOptions';
import { getFootballExtraPositions } from '@/i18n/positionOptions';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { LineupBuilderFiltersRecord } from '@/records/lineupBuilder';
import {
  updateLineupBuilderFilters,
  updateLineupBuilderLeagues,
  updateLineupBuilderPlayerStatusFootball,
  updateLineupBuilderPosition,
  updateLineupBuilderScarcity,
} from '@/store/lineupBuilder/actions';
import { DEFAULT_PLAYER_FILTERS } from '@/store/lineupBuilder/defaults';
import { selectTotalCards } from '@/store/lineupBuilder/footballCandidates';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import {
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderPlayersLoading,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { CardSeasonSelector } from './CardSeasonSelector';
import { LegendButton } from './LegendButton';
import { ShowNgPlayers } from './ShowNgPlayers';

const select =
  <Field extends keyof LineupBuilderFiltersRecord>(field: Field) =>
  (state: RootState) =>
    selectLineupBuilderPlayersFilters(state)[field];

const WINDOWS = [
  ['scoreFiltersL5', 'filters.filterL5'],
  ['scoreFiltersL15', 'filters.filterL15'],
  ['scoreFiltersL40', 'filters.filterL40'],
] as const;

const Scores = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <View>
      <ListSectionTitle label={write('filters.scores')} />
      <View style={styles.windows}>
        {WINDOWS.map(([field, title]) => (
          <ScoreAndParticipationSelectors
            key={field}
            title={write(title)}
            scoreFilterSelector={select(field)}
            toggleSelector={(state) => select(field)(state).enabled}
            setScoreFilter={(filter) => dispatch(updateLineupBuilderFilters({ [field]: filter }))}
          />
        ))}
      </View>
    </View>
  );
};

/** Those of the competition, by their names. */
const useLeagues = () => {
  const write = useWrite();
  const clubCompetitions = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.clubCompetitions ?? [];
  return [
    { name: write('leagues.all'), value: 'all' },
    ...clubCompetitions.map(({ displayName }) => ({ name: displayName, value: displayName })),
  ];
};

const FootballFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const filters = useAppSelector(selectLineupBuilderPlayersFilters);
  const position = useAppSelector(selectLineupBuilderFootballPositionSelected);
  const leagues = useLeagues().filter(({ value }) => filters.leagues.includes(value));
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const change = (changes: Partial<LineupBuilderFiltersRecord>) => dispatch(updateLineupBuilderFilters(changes));
  if (!rules) return null;
  const { allowedScarcities } = rules;
  return (
    <ScrollViewInDynamicList>
      <ShowNgPlayers />
      {allowedScarcities && allowedScarcities.length > 1 && (
        <BottomSheetScarcitySelector
          multiChoice
          scarcities={allowedScarcities}
          selectedItemsSelector={select('scarcities')}
          onPressItem={(scarcity) => dispatch(updateLineupBuilderScarcity(scarcity))}
        />
      )}
      <CardSeasonSelector
        withTitle
        selectedItemSelector={select('seasonType')}
        onPress={(seasonType) => change({ seasonType })}
      />
      {position === LineupBuilderPlayerPositions.Extra && (
        <BottomSheetPositionFilter
          positions={getFootballExtraPositions()}
          selectorFunction={select('positions')}
          onPressItem={(pressed) => dispatch(updateLineupBuilderPosition(pressed))}
        />
      )}
      <BottomSheetEmbeddedList
        label={write('filters.availabilityStatus.availabilityStatus')}
        forceRadioIcons
        items={getLineupBuilderAvailabilityStatus()}
        selectedItemsSelector={select('availabilityStatus')}
        onPressItem={(availabilityStatus) => change({ availabilityStatus })}
      />
      <SubModalButton
        title={write('filters.league')}
        subtitle={leagues.map(({ name }) => name).join(', ')}
        onPress={() => openList({ listIndex: 0 })}
      />
      <PlayerStatusSelector
        selectedItemsSelector={select('playerStatus')}
        onPressItem={(status) => dispatch(updateLineupBuilderPlayerStatusFootball(status))}
      />
      <ProjectionSelector
        playerStatus={filters.playerStatus}
        playerStatusProbability={filters.playerStatusProbability}
        onValueChanged={(...playerStatusProbability) => change({ playerStatusProbability })}
      />
      <TrustSelector
        selectedItemsSelector={select('trustIndicator')}
        onPressItem={(trust) => change({ trustIndicator: getNewValuesOnPressItem(filters.trustIndicator, trust) })}
      />
      <Scores />
    </ScrollViewInDynamicList>
  );
};

/** Narrows the football cards to pick from. Each change counts at once. */
export const LineupBuilderFiltersFootball = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}
      MainComponent={FootballFiltersMainComponent}
      lists={[
        {
          id: 'leagues',
          title: write('filters.selectLeague'),
          items: useLeagues(),
          multiChoice: true,
          selectorFunction: select('leagues'),
          onPressItem: (league) => dispatch(updateLineupBuilderLeagues(league)),
        },
      ]}
      resultsSelector={selectTotalCards}
      resultsLoadingSelector={selectLineupBuilderPlayersLoading}
      AdditionalRightIcons={<LegendButton />}
      onReset={() => dispatch(updateLineupBuilderFilters(DEFAULT_PLAYER_FILTERS))}
    />
  );
};

const styles = StyleSheet.create({ windows: { gap: FILTERS_ROW_GAP } });
