import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import type { ScoreSelectorsProps } from './ToggleableRangeSliders';

/** Each filter covers a certain number of recent games. Basketball uses other numbers, so its titles are different. */
const SCORE_FILTERS = [
  ['scoreFiltersL5', 'filters.filterL5', 'filters.filterP10'],
  ['scoreFiltersL15', 'filters.filterL15', 'filters.filterP40'],
  ['scoreFiltersL40', 'filters.filterL40', 'filters.filterPSeason'],
] as const;

interface ScoreFiltersProps<Filter extends { enabled?: boolean }> {
  list: ListFilters<Record<(typeof SCORE_FILTERS)[number][0], Filter>>;
  /** Either `ScoreSelectors` or `ScoreAndParticipationSelectors`. */
  Selectors: ComponentType<ScoreSelectorsProps<Filter> & { sport: Sports }>;
}

export const ScoreFilters = <Filter extends { enabled?: boolean }>({
  list: { select, change },
  Selectors,
}: ScoreFiltersProps<Filter>) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  return (
    <View>
      <ListSectionTitle label={t('filters.scores')} />
      <View style={styles.column}>
        {SCORE_FILTERS.map(([field, title, basketballTitle]) => (
          <Selectors
            key={field}
            title={t(sport === Sports.VexaloBasketball ? basketballTitle : title)}
            // Includes ranges that are hidden for the selected sport, so that changes keep them.
            scoreFilterSelector={(state) => select.filters(state)[field]}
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
