import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import baseballDark from '@/assets/images/emptyStates/baseballDark.png';
import baseballLight from '@/assets/images/emptyStates/baseballLight.png';
import basketballDark from '@/assets/images/emptyStates/basketballDark.png';
import basketballLight from '@/assets/images/emptyStates/basketballLight.png';
import footballDark from '@/assets/images/emptyStates/footballDark.png';
import footballLight from '@/assets/images/emptyStates/footballLight.png';
import message from '@/assets/images/emptyStates/message.png';
import pin from '@/assets/images/emptyStates/pin.png';
import star from '@/assets/images/emptyStates/star.png';
import trophy from '@/assets/images/emptyStates/trophy.png';
import vexaloCard from '@/assets/images/emptyStates/vexaloCard.png';
import whistle from '@/assets/images/emptyStates/whistle.png';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Image } from '@/platform/image';

/** Illustrations that have separate images for the light and the dark theme. */
const BALL_IMAGES = {
  Baseball: { dark: baseballDark, light: baseballLight },
  Basketball: { dark: basketballDark, light: basketballLight },
  Football: { dark: footballDark, light: footballLight },
};

/**
 * Illustrations that have a single image for both themes. The image is faded and has two sparkles in a theme color,
 * positioned at `[largeX, largeY, smallX, smallY]`.
 */
const SPARKLE_ILLUSTRATIONS = {
  Message: { picture: message, sparkles: [148, 10, 8, 20] },
  Pin: { picture: pin, sparkles: [146, 30, 30, 52] },
  Star: { picture: star, sparkles: [140, 14, 22, 26] },
  Trophy: { picture: trophy, sparkles: [144, 8, 18, 70] },
  VexaloCard: { picture: vexaloCard, sparkles: [146, 14, 22, 34] },
  Whistle: { picture: whistle, sparkles: [157, 2, 6, 100] },
} as const;

type BallName = keyof typeof BALL_IMAGES;
type SparkleIllustrationName = keyof typeof SPARKLE_ILLUSTRATIONS;
export type IllustrationName = BallName | SparkleIllustrationName;

const SparkleIllustration = ({ name }: { name: SparkleIllustrationName }) => {
  const { picture, sparkles } = SPARKLE_ILLUSTRATIONS[name];
  const [largeX, largeY, smallX, smallY] = sparkles;
  const color = useThemeColor('surfaceDisable');
  return (
    <View style={[styles.picture, styles.faded]}>
      <Svg width={WIDTH} height={HEIGHT}>
        <Path fill={color} d={`M${largeX + 8} ${largeY}q1 7 8 8q-7 1-8 8q-1-7-8-8q7-1 8-8z`} />
        <Path fill={color} d={`M${smallX + 7} ${smallY}q.9 6.1 7 7q-6.1.9-7 7q-.9-6.1-7-7q6.1-.9 7-7z`} />
      </Svg>
      <Image source={picture} style={[styles.picture, styles.above]} />
    </View>
  );
};

const Ball = ({ name }: { name: BallName }) => (
  <Image source={BALL_IMAGES[name][useSafeTheme()]} style={styles.picture} />
);

const isBall = (name: IllustrationName): name is BallName => name in BALL_IMAGES;

/** Illustration shown above the text of an empty state. */
export const Illustration = ({ name }: { name: IllustrationName }) =>
  isBall(name) ? <Ball name={name} /> : <SparkleIllustration name={name} />;

const WIDTH = 176;
const HEIGHT = 144;
const styles = StyleSheet.create({
  above: { left: 0, position: 'absolute', top: 0 },
  faded: { opacity: 0.4 },
  picture: { height: HEIGHT, width: WIDTH },
});
