import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import type { SwitchableRangesProps } from './SwitchableRanges';

/** From the shortest window of games on; basketball counts them otherwise. */
const WINDOWS = [
  ['scoreFiltersL5', 'filters.filterL5', 'filters.filterP10'],
  ['scoreFiltersL15', 'filters.filterL15', 'filters.filterP40'],
  ['scoreFiltersL40', 'filters.filterL40', 'filters.filterPSeason'],
] as const;

interface ScoreFiltersProps<Filter extends { enabled?: boolean }> {
  list: GameFilters<Record<(typeof WINDOWS)[number][0], Filter>>;
  /** What there is to filter by: `ScoreSelectors` or `ScoreAndParticipationSelectors`. */
  Selectors: ComponentType<SwitchableRangesProps<Filter> & { sport: Sports }>;
}

export const ScoreFilters = <Filter extends { enabled?: boolean }>({
  list: { select, change },
  Selectors,
}: ScoreFiltersProps<Filter>) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  return (
    <View>
      <ListSectionTitle label={write('filters.scores')} />
      <View style={styles.column}>
        {WINDOWS.map(([field, title, basketballTitle]) => (
          <Selectors
            key={field}
            title={write(sport === Sports.VexaloBasketball ? basketballTitle : title)}
            scoreFilterSelector={select[field]}
            toggleSelector={(state) => select[field](state).enabled ?? false}
            setScoreFilter={(filter) => dispatch(change.update({ [field]: filter }))}
            sport={sport}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: FILTERS_ROW_GAP } });
