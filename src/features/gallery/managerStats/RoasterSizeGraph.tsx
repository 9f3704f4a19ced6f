import { StyleSheet } from 'react-native';
import { useToday } from '@/hooks/useToday';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { TimeGraph } from '@/kit/graphs/TimeGraph';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerStatsRecord } from '@/records/managerStats';
import { WIDTH_WITH_PADDING, BORDER_RADIUS } from '@/theme/sizes';
import { getGraphDomain, getHistorySeries } from '@/utils/managerStats';

export interface StatsGraphProps {
  stats: ManagerStatsRecord;
  /** The chosen day of both graphs, as a place in their series; -1 for none. */
  positionSelected: number;
  setPositionSelected: (position: number) => void;
}

const HEIGHT = 200;
const ROOM = { left: 45, right: 20 };

/** How many cards of the chosen sport the manager had, and below the dates what they were worth. */
export const RoasterSizeGraph = ({ stats, positionSelected, setPositionSelected }: StatsGraphProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const today = useToday();
  const items = stats.roster_history?.items;
  const currency = stats.key_stats?.gallery_value?.primary?.currency;
  const sizes = getHistorySeries(items, 'cards_owned');
  const values = getHistorySeries(items, 'estimated_gallery_value');
  const sizesDomain = getGraphDomain([sizes], today);
  const valuesDomain = getGraphDomain([values], today);
  const shared = {
    width: WIDTH_WITH_PADDING,
    height: HEIGHT,
    selected: positionSelected,
    onSelect: setPositionSelected,
  };
  return (
    <>
      <ListSectionTitle label={write('gallery.managerStats.roasterGraph')} />
      <ThemedView style={styles.box}>
        <TimeGraph
          {...shared}
          withoutDates
          series={[
            {
              points: sizes,
              colorRef: 'graphicChartsDefaultChart1',
              areaColorRef: 'graphicChartsDefaultTransparentChart1',
            },
          ]}
          domain={sizesDomain}
          room={{ ...ROOM, top: 30, bottom: 6 }}
          unit={translate('gallery.managerStats.graphLegends.cards')}
        />
        <TimeGraph
          {...shared}
          isUpsideDown
          series={[
            {
              points: values,
              colorRef: 'graphicChartsDefaultChart2',
              areaColorRef: 'graphicChartsDefaultTransparentChart2',
              markedFrom: 1,
            },
          ]}
          domain={valuesDomain}
          room={{ ...ROOM, top: 30, bottom: 20 }}
          unit={currency?.toUpperCase()}
        />
      </ThemedView>
    </>
  );
};

const styles = StyleSheet.create({ box: { borderRadius: BORDER_RADIUS.medium } });
