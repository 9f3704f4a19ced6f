import { ScrollView, StyleSheet } from 'react-native';
import { isHorizontalDrag } from '@/kit/lists/drags';
import { selectLandingPagePreviews } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { PreviewAvatar } from './PreviewAvatar';

/** Avatars that open the creators' videos about the gameweek. Renders `null` if there are no videos. */
export const GameweekPreviewComponent = () => {
  const previews = useAppSelector(selectLandingPagePreviews);
  if (!previews.length) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      onMoveShouldSetResponderCapture={isHorizontalDrag}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.strip}
    >
      {previews.map(({ id, creatorName, avatarUrl, youtubeId, viewed }) => (
        <PreviewAvatar
          key={id}
          id={id}
          avatarName={creatorName}
          avatarUrl={avatarUrl}
          videoId={youtubeId}
          viewed={viewed}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: SPACING.m, paddingRight: SPACING.m },
});
