import { ScrollView, StyleSheet, View } from 'react-native';
import { PriceGraphTooltipFlatlist } from '@/components/priceGraph/PriceGraphTooltipFlatlist';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { selectPlayerId, selectSafePriceScarcity } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { MarketPricesSeason } from './MarketPricesSeason';
import { PriceGraphPreview } from './PriceGraphPreview';

const PRICES_SKELETON_HEIGHT = 240;

const FullMarketPrice = ({ routeId }: { routeId: string }) => {
  const translate = useTranslate();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const playerInfo = useAppSelector((state) => selectPlayerInfo(state, playerId));
  const scarcity = useAppSelector((state) => selectSafePriceScarcity(state, routeId));
  return (
    <View style={styles.prices}>
      <ScreenSectionTitle withBottomMargin label={capitalize(translate('playerPage.overviewTab.marketPrice'))} />
      {playerInfo ? (
        <MarketPricesSeason data={playerInfo.prices?.split?.[scarcity]} scarcity={scarcity} />
      ) : (
        <ContainerSkeleton width={WIDTH_WITH_PADDING} height={PRICES_SKELETON_HEIGHT} />
      )}
    </View>
  );
};

/** Tab with the current and past prices of a player's cards. */
export const PlayerStatsPrice = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const push = useNavigationPush();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const playerName = useAppSelector((state) => selectPlayerInfo(state, playerId)?.player.DisplayName);
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <FullMarketPrice routeId={routeId} />
        <PriceGraphPreview routeId={routeId} />
        <PriceGraphTooltipFlatlist playerName={playerName} routeId={routeId} />
      </ScrollView>
      {!!playerId && (
        <FloatingFilterButton
          title={t('filters.filters')}
          onPress={() => push('PlayerStatsPriceFilters', { id: routeId })}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT },
  prices: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
