import { ScrollView, StyleSheet } from 'react-native';
import { Parts } from '@/kit/SafetyNet';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { AdditionalInformation } from './AdditionalInformation';
import { MarketPricesFlatList } from './MarketPricesFlatList';
import { NextGames } from './NextGames';
import { OverallViewLoading } from './OverallViewLoading';
import { PlayerStatsCard } from './PlayerStatsCard';

/** Who the player is, what his cards cost and when he plays. */
export const OverallView = ({ routeId }: { routeId: string }) => {
  const isLoading = !useAppSelector((state) => selectPlayerId(state, routeId));
  return (
    <ScrollView scrollEnabled={!isLoading} contentContainerStyle={styles.content}>
      {isLoading ? (
        <OverallViewLoading />
      ) : (
        <Parts>
          <PlayerStatsCard routeId={routeId} />
          <MarketPricesFlatList routeId={routeId} />
          <NextGames routeId={routeId} />
          <AdditionalInformation routeId={routeId} />
        </Parts>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { alignItems: 'center', paddingTop: SPACING.l } });
