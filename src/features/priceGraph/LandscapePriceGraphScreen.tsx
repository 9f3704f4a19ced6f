import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PriceGraphLegend } from '@/components/priceGraph/PriceGraphLegend';
import { PriceGraphScatter } from '@/components/priceGraph/PriceGraphScatter';
import { usePriceGraphTitle } from '@/components/priceGraph/PriceGraphTitle';
import { PriceGraphTooltipFlatlist } from '@/components/priceGraph/PriceGraphTooltipFlatlist';
import { TimeFramesBoxes } from '@/components/priceGraph/TimeFramesBoxes';
import { useGoBack } from '@/hooks/useGoBack';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPriceGraphScarcity } from '@/store/priceGraph/selectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { LANDSCAPE_PRICE_GRAPH_SCATTER_WIDTH, PRICE_GRAPH_SCREEN_HEADER_HEIGHT } from '@/theme/priceGraphSizes';
import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

export interface PriceGraphScreenProps {
  playerName?: string;
  routeId: string;
}

/** Price graph with the list of transactions beside it. */
export const LandscapePriceGraphScreen = (props: PriceGraphScreenProps) => {
  const { routeId } = props;
  const goBack = useGoBack();
  const scarcity = useAppSelector((state) => selectPriceGraphScarcity(state, routeId));
  return (
    <ThemedView style={styles.screen}>
      <CustomStatusbar hidden />
      <View style={styles.header}>
        <IconButton dim filled icon="Close" onPress={() => goBack()} />
        <Title role="heading" size="small" style={styles.title} {...singleLine}>
          {usePriceGraphTitle(props)}
        </Title>
      </View>
      <SafeAreaView style={styles.body}>
        <View style={styles.graph}>
          <View role="radiogroup" style={styles.periods}>
            <TimeFramesBoxes id={routeId} />
          </View>
          <PriceGraphScatter horizontal routeId={routeId} scarcity={scarcity} />
          <PriceGraphLegend horizontal routeId={routeId} scarcity={scarcity} />
        </View>
        <View style={styles.transactions}>
          <PriceGraphTooltipFlatlist landscape routeId={routeId} />
        </View>
      </SafeAreaView>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: SPACING.xs, width: layout.height },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    height: PRICE_GRAPH_SCREEN_HEADER_HEIGHT,
    paddingLeft: Math.max(layout.topInset, SPACING.m),
    width: layout.height,
  },
  title: { flex: 1 },
  body: { flex: 1, flexDirection: 'row' },
  graph: {
    height: '100%',
    paddingBottom: SPACING.xxs,
    // Separates the time frame buttons from the close button, so that the user doesn't tap the wrong button.
    paddingTop: SPACING.s,
    width: LANDSCAPE_PRICE_GRAPH_SCATTER_WIDTH,
  },
  periods: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, paddingLeft: MAIN_CONTAINER_PADDING },
  transactions: { alignItems: 'flex-end', flex: 1, height: '100%' },
});
