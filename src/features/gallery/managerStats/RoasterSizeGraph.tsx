import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { useToday } from '@/hooks/useToday';
import { useTranslate } from '@/hooks/useTranslate';
import { TimeGraph } from '@/kit/graphs/TimeGraph';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerStatsRecord } from '@/records/managerStats';
import { WIDTH_WITH_PADDING, BORDER_RADIUS } from '@/theme/sizes';
import { getGraphDomain, getHistorySeries } from '@/utils/managerStats';

export interface StatsGraphProps {
  stats: ManagerStatsRecord;
  /** Index of the day that is selected in all graphs of the page, or -1 if none is selected. */
  positionSelected: number;
  setPositionSelected: (position: number) => void;
}

const GRAPH_HEIGHT = 200;
const GRAPH_MARGINS = { left: 45, right: 20 };

/**
 * Graph of the number of cards that the manager owned over time. Below the dates, an upside-down graph shows the value
 * of these cards.
 */
export const RoasterSizeGraph = ({ stats, positionSelected, setPositionSelected }: StatsGraphProps) => {
  const translate = useTranslate();
  const t = useT();
  const today = useToday();
  const items = stats.roster_history?.items;
  const currency = stats.key_stats?.gallery_value?.primary?.currency;
  const cardCounts = getHistorySeries(items, 'cards_owned');
  const cardValues = getHistorySeries(items, 'estimated_gallery_value');
  const cardCountsDomain = getGraphDomain([cardCounts], today);
  const cardValuesDomain = getGraphDomain([cardValues], today);
  const sharedProps = {
    width: WIDTH_WITH_PADDING,
    height: GRAPH_HEIGHT,
    selected: positionSelected,
    onSelect: setPositionSelected,
  };
  return (
    <>
      <ListSectionTitle label={t('gallery.managerStats.roasterGraph')} />
      <ThemedView style={styles.box}>
        <TimeGraph
          {...sharedProps}
          withoutDates
          series={[
            {
              points: cardCounts,
              colorRef: 'graphicChartsDefaultChart1',
              areaColorRef: 'graphicChartsDefaultTransparentChart1',
            },
          ]}
          domain={cardCountsDomain}
          margins={{ ...GRAPH_MARGINS, top: 30, bottom: 6 }}
          unit={translate('gallery.managerStats.graphLegends.cards')}
          formatValue={(count) => (Number.isInteger(count) ? String(count) : '')}
        />
        <TimeGraph
          {...sharedProps}
          isUpsideDown
          series={[
            {
              points: cardValues,
              colorRef: 'graphicChartsDefaultChart2',
              areaColorRef: 'graphicChartsDefaultTransparentChart2',
              markedFrom: 1,
            },
          ]}
          domain={cardValuesDomain}
          margins={{ ...GRAPH_MARGINS, top: 30, bottom: 20 }}
          unit={currency?.toUpperCase()}
        />
      </ThemedView>
    </>
  );
};

const styles = StyleSheet.create({ box: { borderRadius: BORDER_RADIUS.medium } });
