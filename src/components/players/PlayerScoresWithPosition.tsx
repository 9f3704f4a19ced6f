import { StyleSheet } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import type { Sports } from '@/constants/sports';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerAvailabilityRecord, PlayerAverages } from '@/records/players';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { PlayerPositions } from './PlayerPositions';

export interface PlayerScoresWithPositionProps {
  averages?: Partial<PlayerAverages>;
  availabilityStatus?: PlayerAvailabilityRecord;
  position?: string;
  /** Codes of the positions in which the player has played. `null` hides them. */
  positionShortNames?: readonly string[] | null;
  sport: Sports;
  displayPositions?: boolean;
}

/** A player's average scores, availability and positions. */
export const PlayerScoresWithPosition = ({
  averages,
  availabilityStatus,
  position,
  positionShortNames = [],
  sport,
  displayPositions = true,
}: PlayerScoresWithPositionProps) => (
  <ThemedView style={styles.row}>
    {averages && (
      <>
        <PlayerScoreAverages
          displayPercentage
          sport={sport}
          averages={{
            average5: averages.avg_5 || 0,
            average20: averages.avg_15 || 0,
            average40: averages.avg_40 || 0,
            gamesPlayedLast5: averages.gms_5 || 0,
            gamesPlayedLast20: averages.gms_15 || 0,
            gamesPlayedLast40: averages.gms_40 || 0,
          }}
        />
        <Divider height="auto" />
      </>
    )}
    <PlayerAvailabilityContainer row={false} playerAvailability={availabilityStatus} />
    {displayPositions && (
      <>
        <Divider height="auto" />
        <PlayerPositions position={position} positionShortNames={positionShortNames} />
      </>
    )}
  </ThemedView>
);

const styles = StyleSheet.create({
  row: {
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    padding: SPACING.m,
  },
});
