import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import previewBackground from '@/assets/images/previewBackground.png';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useT } from '@/hooks/useT';
import { getDisplayableGameweekText } from '@/i18n/gameweekTexts';
import { IconButton } from '@/kit/buttons/IconButton';
import { ListIndexIndicators } from '@/kit/lists/ListIndexIndicators';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import type { ScreenProps } from '@/navigation/routeParameters';
import { HostedVideo } from '@/platform/HostedVideo';
import { Image } from '@/platform/image';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLineupBuilderSelectedGameweek } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { singleLineCropped } from '@/theme/fonts';
import { ICON_BUTTON_LENGTH, layout, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';

const HEADER_HEIGHT = 64;
/** Gives the video roughly the aspect ratio of the window area below the header. */
const VIDEO_HEIGHT = (WIDTH_WITH_PADDING * (layout.height - HEADER_HEIGHT - layout.topInset)) / layout.width - 34;

/** Plays the videos about a gameweek. Swiping switches between them, and tapping pauses or resumes playback. */
export const PreviewVideo = ({ route }: ScreenProps<'PreviewVideo'>) => {
  const { isLub = false, videosId = [], videosName = [], startingIndex = 0 } = route.params;
  const t = useT();
  const goBack = useGoBack();
  useNavigationBar(colors.brandGreen);
  const [index, setIndex] = useState(startingIndex);
  const [isPlaying, setIsPlaying] = useState(true);
  const gameweek = useAppSelector(isLub ? selectLineupBuilderSelectedGameweek : selectGameweekCenterSelectedGameWeek);
  const { gameweekText, datesText } = getDisplayableGameweekText(useGetLocalizedDate(), gameweek);
  const videoId = videosId[index];

  const showVideo = (newIndex: number) => newIndex in videosId && setIndex(newIndex);
  const gestures = Gesture.Race(
    // Not fling gestures, because Android only recognizes fast and almost horizontal ones.
    Gesture.Pan()
      .runOnJS(true)
      .activeOffsetX(20)
      .failOffsetY([-30, 30])
      .onStart(() => showVideo(index - 1)),
    Gesture.Pan()
      .runOnJS(true)
      .activeOffsetX(-20)
      .failOffsetY([-30, 30])
      .onStart(() => showVideo(index + 1)),
    Gesture.Tap()
      .runOnJS(true)
      .maxDistance(10) // Prevents a slow swipe from counting as a tap
      .onStart(() => setIsPlaying(!isPlaying)),
  );
  return (
    <View style={styles.screen}>
      <GestureDetector gesture={gestures}>
        <View style={styles.page}>
          <Image source={previewBackground} contentFit="cover" style={StyleSheet.absoluteFill} />
          <View style={styles.header}>
            <Title colorRef="white" {...singleLineCropped}>
              {videosName[index]}
            </Title>
            <Body size="small" colorRef="white">
              {[t('tags.incoming'), gameweekText, datesText].join(' · ')}
            </Body>
          </View>
          <View style={styles.video}>
            {videoId && <HostedVideo key={videoId} id={videoId} isPlaying={isPlaying} />}
          </View>
          <ListIndexIndicators highContrast numberOfItems={videosId.length} activeIndex={index} />
        </View>
      </GestureDetector>
      {/* Outside the gesture detector, which would intercept taps on the button. */}
      <View style={styles.close}>
        <IconButton white icon="Close" onPress={() => goBack()} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { alignItems: 'center', flex: 1, paddingTop: layout.topInset },
  header: {
    height: HEADER_HEIGHT,
    justifyContent: 'center',
    paddingLeft: MAIN_CONTAINER_PADDING + ICON_BUTTON_LENGTH + SPACING.xs,
    paddingRight: MAIN_CONTAINER_PADDING,
    width: '100%',
  },
  close: {
    left: MAIN_CONTAINER_PADDING,
    position: 'absolute',
    top: layout.topInset + (HEADER_HEIGHT - ICON_BUTTON_LENGTH) / 2,
  },
  video: { height: VIDEO_HEIGHT, width: WIDTH_WITH_PADDING },
});
