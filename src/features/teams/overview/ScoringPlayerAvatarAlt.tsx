import { StyleSheet, View } from 'react-native';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { Label } from '@/kit/text/Label';
import type { UsedPlayerRecord } from '@/records/teamPage';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

interface ScoringPlayerAvatarAltProps extends Pick<UsedPlayerRecord, 'player'> {
  averageScore?: number;
  /** Shows the jersey number above the name instead of next to it, so that more players fit side by side. */
  narrow?: boolean;
  onField?: boolean;
  withJerseyNumber?: boolean;
}

/** A football player with their average score. */
export const ScoringPlayerAvatarAlt = ({
  player: { Avatar, JerseyNumber, ShortMatchName = '' },
  averageScore,
  narrow = false,
  onField = false,
  withJerseyNumber = false,
}: ScoringPlayerAvatarAltProps) => {
  const jerseyNumber = withJerseyNumber && JerseyNumber ? String(JerseyNumber) : '';
  const colorRef = onField ? 'white' : 'onSurface';
  return (
    <View accessible style={styles.column}>
      <PlayerAvatar avatar={Avatar} onField={onField} sport={Sports.VexaloFootball} />
      <View style={styles.texts}>
        {narrow && !!jerseyNumber && (
          <Label size="small" colorRef={colorRef}>
            {jerseyNumber}
          </Label>
        )}
        <Label size="small" colorRef={colorRef} style={styles.name} {...singleLineCropped}>
          {narrow || !jerseyNumber ? ShortMatchName : `${jerseyNumber} ${ShortMatchName}`}
        </Label>
      </View>
      <FootballScoreAverage score={averageScore} displayStaterPercentage={false} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', flex: 1, gap: SPACING.xxs },
  texts: { alignItems: 'center', paddingHorizontal: SPACING.xxs, width: '100%' },
  name: { textAlign: 'center', width: '100%' },
});
