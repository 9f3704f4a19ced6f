import { StyleSheet } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RoundImage } from '@/kit/images/RoundImage';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { setPreviewViewed } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

const AVATAR_SIZE = 64;

export interface PreviewAvatarProps {
  id: string;
  avatarName: string;
  avatarUrl: string;
  videoId: string;
  /** Whether the user has opened the video. */
  viewed: boolean;
}

/**
 * Avatar that opens a creator's video about the gameweek. Its ring is bright until the server has stored that the user
 * viewed the video.
 */
export const PreviewAvatar = ({ id, avatarName, avatarUrl, videoId, viewed }: PreviewAvatarProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const playVideo = () => {
    void dispatch(setPreviewViewed({ previewId: id }));
    push('PreviewVideo', { startingIndex: 0, videosId: [videoId], videosName: [avatarName] });
  };
  return (
    <ThemedTouchableOpacity role="button" backgroundColorRef="transparent" onPress={playVideo} style={styles.column}>
      <ThemedView borderColorRef={viewed ? 'outline' : 'inversePrimary'} style={styles.ring}>
        <RoundImage uri={avatarUrl} />
      </ThemedView>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.name}>
        {avatarName}
      </Label>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxs, width: AVATAR_SIZE },
  ring: {
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: SPACING.xxs,
    height: AVATAR_SIZE,
    overflow: 'hidden',
    width: AVATAR_SIZE,
  },
  name: { textAlign: 'center' },
});
