import { ScrollView, StyleSheet, View } from 'react-native';
import { PriceGraphLegend } from '@/components/priceGraph/PriceGraphLegend';
import { PriceGraphScatter } from '@/components/priceGraph/PriceGraphScatter';
import { PriceGraphTitle } from '@/components/priceGraph/PriceGraphTitle';
import { PriceGraphTooltipFlatlist } from '@/components/priceGraph/PriceGraphTooltipFlatlist';
import { PriceGraphPreviewHeader } from '@/components/priceGraph/TimeFramesBoxes';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { headerStyles } from '@/kit/text/headerStyles';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPriceGraphScarcity } from '@/store/priceGraph/selectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { PRICE_GRAPH_VERTICAL_SCREEN_HEADER_HEIGHT } from '@/theme/priceGraphSizes';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { PriceGraphScreenProps } from './LandscapePriceGraphScreen';

/** Price graph for devices that can't be locked to landscape. */
export const PortraitPriceGraphScreen = ({ playerName = '', routeId }: PriceGraphScreenProps) => {
  const t = useT();
  const goBack = useGoBack();
  const push = useNavigationPush();
  const scarcity = useAppSelector((state) => selectPriceGraphScarcity(state, routeId));
  return (
    <MainContainer>
      <View style={[headerStyles.headerContainer, styles.header]}>
        <IconButton white icon="Close" onPress={() => goBack()} />
        <Title role="heading" size="small" colorRef="white" style={styles.title} {...singleLine}>
          {`${t('playerPage.priceTab.priceGraphOf')} ${playerName}`}
        </Title>
      </View>
      <ListContainer style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.periods}>
            <PriceGraphPreviewHeader routeId={routeId} />
          </View>
          <ThemedView style={styles.card}>
            <PriceGraphTitle playerName={playerName} routeId={routeId} />
            <PriceGraphScatter routeId={routeId} scarcity={scarcity} />
            <PriceGraphLegend routeId={routeId} scarcity={scarcity} />
          </ThemedView>
          <View style={styles.transactions}>
            <PriceGraphTooltipFlatlist routeId={routeId} />
          </View>
        </ScrollView>
        <FloatingFilterButton
          title={t('filters.filters')}
          onPress={() => push('PlayerStatsPriceFilters', { id: routeId })}
        />
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: PRICE_GRAPH_VERTICAL_SCREEN_HEADER_HEIGHT,
    justifyContent: 'flex-start',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  title: { flex: 1 },
  page: { paddingTop: PRICE_GRAPH_VERTICAL_SCREEN_HEADER_HEIGHT },
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT, paddingHorizontal: MAIN_CONTAINER_PADDING },
  periods: { marginTop: SPACING.l },
  card: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    marginTop: SPACING.xs,
    paddingVertical: SPACING.s,
    width: '100%',
  },
  transactions: { alignItems: 'center', marginTop: SPACING.m }, // the list is wider than the page's content
});
