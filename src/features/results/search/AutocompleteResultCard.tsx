import { StyleSheet, View } from 'react-native';
import unknownClub from '@/assets/images/unknownClub.png';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RoundImage } from '@/kit/images/RoundImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

export interface AutocompleteResultCardProps {
  item: AutocompleteResultRecord;
  onPick: (item: AutocompleteResultRecord) => void;
}

/** A manager in the search results. A tap opens their lineups. */
export const AutocompleteResultCard = ({ item, onPick }: AutocompleteResultCardProps) => {
  const push = useNavigationPush();
  const openLineups = () => {
    push('ManagerLineupsResults', { managerSlug: item.item_id, sport: Sports.VexaloFootball });
    onPick(item);
  };
  return (
    <ThemedTouchableOpacity role="link" backgroundColorRef="transparent" onPress={openLineups} style={styles.row}>
      <View style={styles.avatar}>
        <RoundImage uri={item.Picture} localPath={unknownClub} />
      </View>
      <Label size="large" {...singleLineCropped} style={styles.name}>
        {item.item_name}
      </Label>
      <Body colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.club}>
        {item.TeamName}
      </Body>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: 48,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  avatar: { height: 24, width: 24 },
  name: { flexShrink: 0, maxWidth: '70%' },
  club: { flex: 1, textAlign: 'right' },
});
