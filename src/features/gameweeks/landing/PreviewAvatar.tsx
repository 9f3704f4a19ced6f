import { StyleSheet } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RoundImage } from '@/kit/images/RoundImage';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { setPreviewViewed } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

const LENGTH = 64;

export interface PreviewAvatarProps {
  id: string;
  avatarName: string;
  avatarUrl: string;
  videoId: string;
  /** The manager has opened it. */
  viewed: boolean;
}

/** Plays a video about the gameweek. Its ring is bright until the server knows that the manager has opened it. */
export const PreviewAvatar = ({ id, avatarName, avatarUrl, videoId, viewed }: PreviewAvatarProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const play = () => {
    void dispatch(setPreviewViewed({ previewId: id }));
    push('PreviewVideo', { startingIndex: 0, videosId: [videoId], videosName: [avatarName] });
  };
  return (
    <ThemedTouchableOpacity role="button" backgroundColorRef="transparent" onPress={play} style={styles.column}>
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
  column: { alignItems: 'center', gap: SPACING.xxs, width: LENGTH },
  ring: {
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: SPACING.xxs,
    height: LENGTH,
    overflow: 'hidden',
    width: LENGTH,
  },
  name: { textAlign: 'center' },
});
