import Animated from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import {
  useSkeletonAnimatedSVGFillColor,
  useSkeletonAnimatedSVGStrokeColor,
} from '@/hooks/useSkeletonAnimatedSVGColor';
import { ThemedView } from '@/kit/themed/ThemedView';
import { ButtonSkeleton } from './ButtonSkeleton';
import { ContainerSkeleton } from './ContainerSkeleton';
import { IconButtonSkeleton } from './IconButtonSkeleton';
import { TextSkeleton } from './TextSkeleton';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const Drawn = () => (
  <Svg width={96} height={40}>
    <AnimatedCircle cx={20} cy={20} r={20} animatedProps={useSkeletonAnimatedSVGFillColor()} />
    <AnimatedCircle
      cx={72}
      cy={20}
      r={16}
      fill="none"
      strokeWidth={6}
      animatedProps={useSkeletonAnimatedSVGStrokeColor()}
    />
  </Svg>
);

export default {
  'a row that loads': (
    <>
      <IconButtonSkeleton filled />
      <TextSkeleton height={14} minWidth={60} maxWidth={160} />
      <IconButtonSkeleton />
    </>
  ),
  'a card and its button': (
    <ContainerSkeleton width="100%" height={96}>
      <ButtonSkeleton width={120} onInverse />
    </ContainerSkeleton>
  ),
  'drawn shapes': <Drawn />,
  'on an inverse background': (
    <ThemedView backgroundColorRef="inverseSurface" style={{ borderRadius: 8, padding: 16 }}>
      <TextSkeleton onInverse height={14} maxWidth={160} />
    </ThemedView>
  ),
};
