import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AdditionalInformation } from '@/components/playerPage/AdditionalInformation';
import { MarketPricesFlatList } from '@/components/playerPage/MarketPricesFlatList';
import { NextGames } from '@/components/playerPage/NextGames';
import { PlayerStatsCard } from '@/components/playerPage/PlayerStatsCard';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/scales';
import { OverallViewLoading } from './OverallViewLoading';

/** Who the player is, what his cards cost and when he plays. */
export const OverallView = memo(({ routeId }: { routeId: string }) => {
  const isLoading = !useAppSelector((state) => selectPlayerId(state, routeId));
  return (
    <ScrollView scrollEnabled={!isLoading} contentContainerStyle={styles.content}>
      {isLoading ? (
        <OverallViewLoading />
      ) : (
        <>
          <PlayerStatsCard routeId={routeId} />
          <MarketPricesFlatList routeId={routeId} />
          <NextGames routeId={routeId} />
          <AdditionalInformation routeId={routeId} />
        </>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ content: { alignItems: 'center', paddingTop: SPACING.l } });
