import { StyleSheet, View } from 'react-native';
import { WATCHLIST_PIE_CHART_WIDTH } from '@/features/watchlists/watchlistSizes';
import { useWrite } from '@/hooks/useWrite';
import { getPositionName } from '@/i18n/positionNames';
import { getShortPositionName } from '@/i18n/positionOptions';
import { Answer } from '@/kit/lists/Answer';
import { Label } from '@/kit/text/Label';
import { Spoken } from '@/kit/text/Spoken';
import type { WatchlistCharacteristicsRecord } from '@/records/watchlists';
import { requestOf } from '@/store/answer';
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

/** Only football's positions are short enough. */
const getLabel = (type: (typeof CHARTS)[number][0], { name = '', shortName = '' }: Group) =>
  type === 'position' ? getShortPositionName(name) : shortName.slice(0, 5);

/** How the players of a watchlist are divided, and in words for those who don't see it. */
export const WatchlistPieCharts = ({ routeId, watchlistId }: { routeId: string; watchlistId: string }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const { answer = 'none', characteristics } = useAppSelector((state) => selectWatchlistPage(state, routeId)) ?? {};
  if (!characteristics)
    return <Answer small to={requestOf(answer, () => dispatch(getWatchlist(watchlistId)))} waiting={waiting} />;
  return (
    <View style={styles.row}>
      {CHARTS.map(([type, field]) => {
        const groups = characteristics[field] ?? [];
        const title = write(`watchlists.charts.${type}`);
        const parts = groups.map(({ name, shortName, amount }) =>
          [type === 'position' ? getPositionName(name) : (name ?? shortName), amount].join(' '),
        );
        return (
          <Spoken accessible key={type} text={`${title}: ${parts.join(', ')}`} style={styles.column}>
            <Label colorRef="onSurfaceVariant">{title}</Label>
            <PieChart
              width={WATCHLIST_PIE_CHART_WIDTH}
              slices={groups.map((group) => ({ amount: group.amount, label: getLabel(type, group) }))}
            />
          </Spoken>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: SPACING.l, width: '100%' },
  column: { alignItems: 'center', gap: SPACING.xxs, width: WATCHLIST_PIE_CHART_WIDTH },
});

/** As high as the charts with their titles. */
const waiting = (
  <View style={[styles.column, { marginBottom: SPACING.l }]}>
    <Label> </Label>
    <View style={{ height: WATCHLIST_PIE_CHART_WIDTH }} />
  </View>
);
