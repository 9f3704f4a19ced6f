import { StyleSheet } from 'react-native';
import type { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { singleLineCropped } from '@/theme/fonts';
import { getVerticalHitSlop } from '@/theme/sizes';

const NAME_LINE_HEIGHT = 14;

interface ManagerNameProps {
  name: string;
  slug: string;
  sport: Sports;
}

/** A manager's name. Tapping it opens the manager's lineups in the given sport. */
export const ManagerName = ({ name, slug, sport }: ManagerNameProps) => {
  const push = useNavigationPush();
  return (
    <ThemedTouchableOpacity
      role="link"
      hitSlop={getVerticalHitSlop(NAME_LINE_HEIGHT)}
      backgroundColorRef="transparent"
      onPress={() => push('ManagerLineupsResults', { managerSlug: slug, sport })}
      style={styles.name}
    >
      <Label {...singleLineCropped}>{name}</Label>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({ name: { flexShrink: 1, maxWidth: '100%' } });
