import { View, StyleSheet } from 'react-native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { PlayerStatusSelector, ProjectionSelector, TrustSelector } from '@/components/filters/ProjectionFilters';
import { ScoreAndParticipationSelectors } from '@/components/filters/ScoreAndParticipationSelectors';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { useT } from '@/hooks/useT';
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

const createFilterSelector =
  <Field extends keyof LineupBuilderFiltersRecord>(field: Field) =>
  (state: RootState) =>
    selectLineupBuilderPlayersFilters(state)[field];

const SCORE_FILTERS = [
  ['scoreFiltersL5', 'filters.filterL5'],
  ['scoreFiltersL15', 'filters.filterL15'],
  ['scoreFiltersL40', 'filters.filterL40'],
] as const;

const ScoreFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <View>
      <ListSectionTitle label={t('filters.scores')} />
      <View style={styles.scoreFilters}>
        {SCORE_FILTERS.map(([field, titleKey]) => (
          <ScoreAndParticipationSelectors
            key={field}
            title={t(titleKey)}
            scoreFilterSelector={createFilterSelector(field)}
            toggleSelector={(state) => createFilterSelector(field)(state).enabled}
            setScoreFilter={(filter) => dispatch(updateLineupBuilderFilters({ [field]: filter }))}
          />
        ))}
      </View>
    </View>
  );
};

/** Returns the competition's leagues as filter options. The value of a league is its display name. */
const useLeagueOptions = () => {
  const t = useT();
  const clubCompetitions = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.clubCompetitions ?? [];
  return [
    { name: t('leagues.all'), value: 'all' },
    ...clubCompetitions.map(({ displayName }) => ({ name: displayName, value: displayName })),
  ];
};

const FootballFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const filters = useAppSelector(selectLineupBuilderPlayersFilters);
  const lineupPosition = useAppSelector(selectLineupBuilderFootballPositionSelected);
  const selectedLeagues = useLeagueOptions().filter(({ value }) => filters.leagues.includes(value));
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const updateFilters = (changes: Partial<LineupBuilderFiltersRecord>) => dispatch(updateLineupBuilderFilters(changes));
  if (!rules) return null;
  const { allowedScarcities } = rules;
  return (
    <ScrollViewInDynamicList>
      <ShowNgPlayers />
      {allowedScarcities && allowedScarcities.length > 1 && (
        <BottomSheetScarcitySelector
          multiChoice
          scarcities={allowedScarcities}
          selectedItemsSelector={createFilterSelector('scarcities')}
          onPressItem={(scarcity) => dispatch(updateLineupBuilderScarcity(scarcity))}
        />
      )}
      <CardSeasonSelector
        withTitle
        selectedItemSelector={createFilterSelector('seasonType')}
        onPress={(seasonType) => updateFilters({ seasonType })}
      />
      {lineupPosition === LineupBuilderPlayerPositions.Extra && (
        <BottomSheetPositionFilter
          positions={getFootballExtraPositions()}
          selectorFunction={createFilterSelector('positions')}
          onPressItem={(pressedPosition) => dispatch(updateLineupBuilderPosition(pressedPosition))}
        />
      )}
      <BottomSheetEmbeddedList
        label={t('filters.availabilityStatus.availabilityStatus')}
        forceRadioIcons
        items={getLineupBuilderAvailabilityStatus()}
        selectedItemsSelector={createFilterSelector('availabilityStatus')}
        onPressItem={(availabilityStatus) => updateFilters({ availabilityStatus })}
      />
      <SubModalButton
        title={t('filters.league')}
        subtitle={selectedLeagues.map(({ name }) => name).join(', ')}
        onPress={() => openList({ listIndex: 0 })}
      />
      <PlayerStatusSelector
        selectedItemsSelector={createFilterSelector('playerStatus')}
        onPressItem={(status) => dispatch(updateLineupBuilderPlayerStatusFootball(status))}
      />
      <ProjectionSelector
        playerStatus={filters.playerStatus}
        playerStatusProbability={filters.playerStatusProbability}
        onValueChanged={(...playerStatusProbability) => updateFilters({ playerStatusProbability })}
      />
      <TrustSelector
        selectedItemsSelector={createFilterSelector('trustIndicator')}
        onPressItem={(trustLevel) =>
          updateFilters({ trustIndicator: getNewValuesOnPressItem(filters.trustIndicator, trustLevel) })
        }
      />
      <ScoreFilters />
    </ScrollViewInDynamicList>
  );
};

/** Bottom sheet that filters the football cards available for a lineup. Changes apply automatically. */
export const LineupBuilderFiltersFootball = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={FootballFiltersMainComponent}
      lists={[
        {
          id: 'leagues',
          title: t('filters.selectLeague'),
          items: useLeagueOptions(),
          multiChoice: true,
          selectorFunction: createFilterSelector('leagues'),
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

const styles = StyleSheet.create({ scoreFilters: { gap: FILTERS_ROW_GAP } });
