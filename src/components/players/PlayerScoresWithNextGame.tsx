import { StyleSheet, View } from 'react-native';
import { NextGameLine } from '@/components/games/NextGameLine';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getFinderResultAverages } from '@/utils/playerAverages';
import { PlayerAvailabilityContainer } from './PlayerAvailabilityContainer';
import { PlayerScoreAverages } from './PlayerScoreAverages';

const NextGame = ({ nextGame }: { nextGame: PlayerFinderResultRecord['nextGameLite'] }) => {
  const t = useT();
  if (!nextGame) return <XSEmptyState text={t('emptyStates.noNextGame')} />;
  return (
    <View style={styles.nextGame}>
      <Label size="small" colorRef="onSurfaceVariant" numberOfLines={1}>
        {t('playerPage.nextGame')}
      </Label>
      <Label>{`GW #${nextGame.vexaloGwNumber ?? ''}`}</Label>
      <NextGameLine isHome={nextGame.home} opponentName={nextGame.opponentCode} opponentLogo={nextGame.opponentLogo} />
    </View>
  );
};

/** A player's average scores and availability and, in football, their next game. */
export const PlayerScoresWithNextGame = ({ result }: { result: PlayerFinderResultRecord }) => {
  const { player, availability_status, nextGameLite } = result;
  const sport = player?.Sport || Sports.VexaloFootball;
  const isFootball = sport === Sports.VexaloFootball;
  return (
    <ThemedView accessible backgroundColorRef="transparentSurfaceContainerHigh" style={styles.band}>
      <View style={styles.column}>
        <PlayerScoreAverages displayPercentage sport={sport} averages={getFinderResultAverages(result)} />
      </View>
      <Divider colorRef="outline" height="75%" />
      <View style={isFootball ? styles.narrowColumn : styles.column}>
        <PlayerAvailabilityContainer row={false} playerAvailability={availability_status} />
      </View>
      {isFootball && (
        <>
          <Divider colorRef="outline" height="75%" />
          <View style={styles.column}>
            <NextGame nextGame={nextGameLite} />
          </View>
        </>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  band: { alignItems: 'center', borderRadius: BORDER_RADIUS.medium, flexDirection: 'row', height: 92 },
  column: { flex: 1 },
  narrowColumn: { flex: 0.6 },
  nextGame: { alignItems: 'center', gap: SPACING.s },
});
