import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';

interface OpponentProps {
  logo?: string | null;
  name?: string;
  /** `undefined` if the game is unknown. */
  isHome?: boolean;
}

/** Shows "vs", the opponent's logo, and whether the game is at home or away. */
export const Opponent = ({ logo, name, isHome }: OpponentProps) => (
  <View style={styles.row}>
    <Label size="small" colorRef="onSurfaceVariant">
      vs
    </Label>
    <TeamImage source={logo} length={16} name={name} />
    {isHome !== undefined && <HomeOrAway home={isHome} />}
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs } });
