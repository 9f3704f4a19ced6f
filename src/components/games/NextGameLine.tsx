import { StyleSheet, View } from 'react-native';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';
import { HomeOrAway } from './HomeOrAway';

interface NextGameLineProps {
  isHome: boolean;
  /** The opponent's name or code. */
  opponentName: string;
  opponentLogo?: string;
}

/** Shows whether a team's next game is at home or away, and against whom. */
export const NextGameLine = ({ isHome, opponentName, opponentLogo }: NextGameLineProps) => (
  <View style={styles.line}>
    <HomeOrAway large home={isHome} />
    <Label colorRef="onSurfaceVariant">VS</Label>
    <TeamImage source={opponentLogo} />
    <Label colorRef="onSurfaceVariant" numberOfLines={1}>
      {opponentName}
    </Label>
  </View>
);

const styles = StyleSheet.create({ line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs } });
