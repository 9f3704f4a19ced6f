import { StyleSheet, View } from 'react-native';
import unknownClub from '@/assets/images/unknownClub.png';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useRouteExists } from '@/hooks/useRouteExists';
import { Icon } from '@/kit/icons/Icon';
import { RoundImage } from '@/kit/images/RoundImage';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { MEDALS } from '@/theme/icons/medals';

export interface RankAndAvatarProps {
  rank: number;
  pictureUrl?: string;
  slug: string;
  /** What screen readers call him. */
  nickname?: string;
}

/** A manager's place, and his picture, which leads to his football lineups. */
export const RankAndAvatar = ({ rank, pictureUrl, slug, nickname = slug }: RankAndAvatarProps) => {
  const push = useNavigationPush();
  const hasPage = useRouteExists('ManagerLineupsResults');
  const medal = MEDALS[rank];
  return (
    <View style={styles.row}>
      {medal ? <Icon name={medal} /> : <Label size="small">{`#${rank}`}</Label>}
      <ThemedTouchableOpacity
        role="link"
        aria-label={nickname}
        disabled={!hasPage}
        backgroundColorRef="transparent"
        onPress={() => push('ManagerLineupsResults', { managerSlug: slug, sport: Sports.VexaloFootball })}
        style={styles.avatar}
      >
        <RoundImage uri={pictureUrl} localPath={unknownClub} />
      </ThemedTouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: 60 },
  avatar: { height: 32, width: 32 },
});
