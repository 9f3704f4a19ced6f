import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { setPreviewViewed } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GAMEWEEK_PREVIEWS, type LineupBuilderPreviewRecord } from './gameweekPreviews';

const PREVIEW_ITEM_HEIGHT = 111;
const AVATAR_SIZE = 64;
const GRADIENT_COLORS = { unviewed: ['#15172C', '#494C6F'], viewed: ['#8C95E7', '#B8BCE0'] } as const;

interface GameweekPreviewItemProps {
  item: LineupBuilderPreviewRecord;
  index: number;
}

/** List item for a preview video. Tapping it plays the video, and the user can then swipe to the others. */
export const GameweekPreviewItem = ({ item, index }: GameweekPreviewItemProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const { id, avatarName, avatarUrl, competitionUrl, tags = [], videoName, viewed } = item;
  const playVideo = () => {
    void dispatch(setPreviewViewed({ previewId: id }));
    push('PreviewVideo', {
      isLub: true,
      startingIndex: index,
      videosId: GAMEWEEK_PREVIEWS.map(({ youtubeId }) => youtubeId),
      videosName: GAMEWEEK_PREVIEWS.map((preview) => preview.videoName),
    });
  };
  return (
    <LinearGradient
      colors={viewed ? GRADIENT_COLORS.viewed : GRADIENT_COLORS.unviewed}
      locations={[0.13, 0.91]}
      start={{ x: 1, y: 0.3 }}
      end={{ x: 0, y: 0.7 }}
      style={styles.box}
    >
      <Image source={competitionUrl} contentFit="cover" style={styles.competition} />
      <ThemedTouchableOpacity role="button" backgroundColorRef="transparent" onPress={playVideo} style={styles.row}>
        <ThemedView borderColorRef={viewed ? 'outline' : 'inversePrimary'} style={styles.avatar}>
          <Image source={avatarUrl} contentFit="cover" style={styles.picture} />
        </ThemedView>
        <View style={styles.texts}>
          <Title colorRef="white" {...singleLineCropped}>
            {avatarName}
          </Title>
          <Label colorRef="white" {...singleLineCropped}>
            {videoName}
          </Label>
          <View style={styles.tags}>
            {tags.map(({ name, url }) => (
              <DefaultTag key={name} label={name} picture={<TeamImage source={url} length={16} />} />
            ))}
          </View>
        </View>
      </ThemedTouchableOpacity>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  box: {
    borderRadius: BORDER_RADIUS.medium,
    height: PREVIEW_ITEM_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    overflow: 'hidden',
  },
  competition: {
    height: PREVIEW_ITEM_HEIGHT,
    position: 'absolute',
    right: 0,
    top: 0,
    width: PREVIEW_ITEM_HEIGHT,
  },
  row: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.m, padding: SPACING.m },
  avatar: {
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: SPACING.xxs,
    height: AVATAR_SIZE,
    overflow: 'hidden',
    width: AVATAR_SIZE,
  },
  picture: { height: '100%', width: '100%' },
  texts: { flex: 1, height: '100%', justifyContent: 'space-between' },
  tags: { flexDirection: 'row', gap: SPACING.s, minHeight: 20 },
});
