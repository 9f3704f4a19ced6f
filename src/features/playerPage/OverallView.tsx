import { ScrollView, StyleSheet } from 'react-native';
import { ErrorBoundaries } from '@/kit/ErrorBoundary';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { AdditionalInformation } from './AdditionalInformation';
import { MarketPricesFlatList } from './MarketPricesFlatList';
import { NextGames } from './NextGames';
import { OverallViewLoading } from './OverallViewLoading';
import { PlayerStatsCard } from './PlayerStatsCard';

/** Tab with a player's profile, card prices and next game. */
export const OverallView = ({ routeId }: { routeId: string }) => {
  const isLoading = !useAppSelector((state) => selectPlayerId(state, routeId));
  return (
    <ScrollView scrollEnabled={!isLoading} contentContainerStyle={styles.content}>
      {isLoading ? (
        <OverallViewLoading />
      ) : (
        <ErrorBoundaries>
          <PlayerStatsCard routeId={routeId} />
          <MarketPricesFlatList routeId={routeId} />
          <NextGames routeId={routeId} />
          <AdditionalInformation routeId={routeId} />
        </ErrorBoundaries>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { alignItems: 'center', paddingTop: SPACING.l } });
