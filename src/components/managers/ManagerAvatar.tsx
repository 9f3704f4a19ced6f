import unknownClub from '@/assets/images/unknownClub.png';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RoundImage } from '@/kit/images/RoundImage';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { getHitSlop } from '@/theme/sizes';

export interface ManagerAvatarProps {
  pictureUrl?: string;
  /** Empty for a vacant place on the podium. */
  slug: string;
  /**
   * The label for screen readers. Without it, they skip the picture. Leave it out if the name next to the picture opens
   * the same screen.
   */
  nickname?: string;
  length?: number;
}

/** A manager's picture. A tap opens their lineups. */
export const ManagerAvatar = ({ pictureUrl, slug, nickname, length = 32 }: ManagerAvatarProps) => {
  const push = useNavigationPush();
  return (
    <ThemedTouchableOpacity
      role="link"
      aria-label={nickname}
      aria-hidden={!nickname}
      focusable={!!nickname}
      disabled={!slug}
      hitSlop={getHitSlop(length)}
      backgroundColorRef="transparent"
      // The screen ignores this sport and uses the one selected in the gameweek center.
      onPress={() => push('ManagerLineupsResults', { managerSlug: slug, sport: Sports.VexaloFootball })}
      style={{ height: length, width: length }}
    >
      <RoundImage uri={pictureUrl} localPath={unknownClub} />
    </ThemedTouchableOpacity>
  );
};
