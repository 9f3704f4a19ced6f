import { StyleSheet, View } from 'react-native';
import { WATCHLIST_PIE_CHART_WIDTH } from '@/features/watchlists/watchlistSizes';
import { useWrite } from '@/hooks/useWrite';
import { getPositionName } from '@/i18n/positionNames';
import { getShortPositionName } from '@/i18n/positionOptions';
import { Label } from '@/kit/text/Label';
import type { WatchlistCharacteristicsRecord } from '@/records/watchlists';
import { useAppSelector } from '@/store/store';
import { selectWatchlistCharacteristics } from '@/store/watchlists/pageSelectors';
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
export const WatchlistPieCharts = () => {
  const write = useWrite();
  const characteristics = useAppSelector(selectWatchlistCharacteristics);
  if (!characteristics) return null;
  return (
    <View style={styles.row}>
      {CHARTS.map(([type, field]) => {
        const groups = characteristics[field] ?? [];
        const title = write(`watchlists.charts.${type}`);
        const parts = groups.map(({ name, shortName, amount }) =>
          [type === 'position' ? getPositionName(name) : (name ?? shortName), amount].join(' '),
        );
        return (
          <View key={type} role="img" aria-label={`${title}: ${parts.join(', ')}`} style={styles.column}>
            <Label colorRef="onSurfaceVariant">{title}</Label>
            <PieChart
              width={WATCHLIST_PIE_CHART_WIDTH}
              slices={groups.map((group) => ({ amount: group.amount, label: getLabel(type, group) }))}
            />
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: SPACING.l, width: '100%' },
  column: { alignItems: 'center', gap: SPACING.xxs, width: WATCHLIST_PIE_CHART_WIDTH },
});
