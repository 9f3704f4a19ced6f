import { StyleSheet, View } from 'react-native';
import { WATCHLIST_PIE_CHART_WIDTH } from '@/features/watchlists/watchlistSizes';
import { useT } from '@/hooks/useT';
import { getPositionName } from '@/i18n/positionNames';
import { getShortPositionName } from '@/i18n/positionOptions';
import { RequestResult } from '@/kit/lists/RequestResult';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import type { WatchlistCharacteristicsRecord } from '@/records/watchlists';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getWatchlist } from '@/store/watchlists/pageOperations';
import { selectWatchlistPage } from '@/store/watchlists/pageSelectors';
import { SPACING } from '@/theme/sizes';
import { PieChart } from './PieChart';

const CHARTS = [
  ['position', 'positions'],
  ['competition', 'competitions'],
  ['age', 'ages'],
] as const;
type Group = NonNullable<WatchlistCharacteristicsRecord['positions']>[number];

/** Returns a slice's label. It is empty for positions in basketball and baseball. */
const getSliceLabel = (type: (typeof CHARTS)[number][0], { name = '', shortName = '' }: Group) =>
  type === 'position' ? getShortPositionName(name) : shortName.slice(0, 5);

/** Charts of a watchlist's players by position, competition and age, with descriptions for screen readers. */
export const WatchlistPieCharts = ({ routeId, watchlistId }: { routeId: string; watchlistId: string }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const { status = 'idle', characteristics } = useAppSelector((state) => selectWatchlistPage(state, routeId)) ?? {};
  if (!characteristics)
    return (
      <RequestResult
        small
        request={toRequestState(status, () => dispatch(getWatchlist(watchlistId)))}
        loading={placeholder}
      />
    );
  return (
    <View style={styles.row}>
      {CHARTS.map(([type, field]) => {
        const groups = characteristics[field] ?? [];
        const title = t(`watchlists.charts.${type}`);
        const descriptions = groups.map(({ name, shortName, amount }) =>
          [type === 'position' ? getPositionName(name) : (name ?? shortName), amount].join(' '),
        );
        return (
          <SpokenLabel accessible key={type} text={`${title}: ${descriptions.join(', ')}`} style={styles.column}>
            <Label colorRef="onSurfaceVariant">{title}</Label>
            <PieChart
              width={WATCHLIST_PIE_CHART_WIDTH}
              slices={groups.map((group) => ({ amount: group.amount, label: getSliceLabel(type, group) }))}
            />
          </SpokenLabel>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: SPACING.l, width: '100%' },
  column: { alignItems: 'center', gap: SPACING.xxs, width: WATCHLIST_PIE_CHART_WIDTH },
});

/** Empty placeholder with the height of the charts and their titles. */
const placeholder = (
  <View style={[styles.column, { marginBottom: SPACING.l }]}>
    <Label> </Label>
    <View style={{ height: WATCHLIST_PIE_CHART_WIDTH }} />
  </View>
);
