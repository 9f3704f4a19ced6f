import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import dashes from '@/assets/images/rewards/dashes.png';
import points from '@/assets/images/rewards/points.png';
import { RewardLevel } from '@/constants/rewards';
import { Icon } from '@/kit/icons/Icon';
import { Quillbit } from '@/kit/icons/Quillbit';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { IconName } from '@/theme/icons/iconNames';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface Look {
  /** As in style sheets: 0 points up, and angles turn clockwise. */
  angle: number;
  colors: [string, string, ...string[]];
  locations: [number, number, ...number[]];
  /** A large faint picture across the tile; without one it is the app's mark. */
  watermark?: { icon: IconName; width: number };
  veil?: ColorRef;
}

const LOOKS: Record<RewardLevel, Look> = {
  [RewardLevel.noReward]: {
    angle: 252,
    colors: ['#0F0CAE', '#9484A5'],
    locations: [0, 1],
    veil: 'transparentSurfaceContainerHigh',
  },
  [RewardLevel.low]: {
    angle: 248,
    colors: ['#8DDAD5', '#00CDAC'],
    locations: [0.1302, 0.9134],
    watermark: { icon: 'ThumbUp', width: 160 },
    veil: 'containersSurfaceTransparentWhitePressFixed',
  },
  [RewardLevel.medium]: {
    angle: 248,
    colors: ['#6A11CB', '#2575FC'],
    locations: [0.1302, 0.9134],
    watermark: { icon: 'LocalFireDepartment', width: 240 },
  },
  [RewardLevel.high]: {
    angle: 292,
    colors: ['#FF057C', '#8D0B93', '#321575'],
    locations: [0, 0.5027, 1],
    watermark: { icon: 'LocalFireDepartment', width: 280 },
  },
};

/** Where the colours begin and end: the line through the middle that reaches the corners at its ends. */
const getLine = (angle: number, width: number, height: number) => {
  const [sine, cosine] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  const half = (Math.abs(width * sine) + Math.abs(height * cosine)) / 2;
  const at = (length: number) => ({ x: 0.5 + (length * sine) / width, y: 0.5 - (length * cosine) / height });
  return { start: at(-half), end: at(half) };
};

export interface RewardsTileBackgroundProps {
  /** One that the app does not know counts as no reward. */
  level?: RewardLevel;
  height: number;
}

/** Tells how good rewards are before anyone reads them. The tile's texts lie above it. */
export const RewardsTileBackground = ({ level = RewardLevel.noReward, height }: RewardsTileBackgroundProps) => {
  const { angle, colors, locations, watermark, veil } = LOOKS[level] ?? LOOKS[RewardLevel.noReward];
  return (
    <View style={[StyleSheet.absoluteFill, styles.tile]}>
      <LinearGradient
        colors={colors}
        locations={locations}
        {...getLine(angle, WIDTH_WITH_PADDING, height)}
        style={StyleSheet.absoluteFill}
      />
      {veil && <ThemedView backgroundColorRef={veil} style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, styles.middle, watermark && styles.faint]}>
        {watermark ? (
          <Icon name={watermark.icon} colorRef="white" width={watermark.width} />
        ) : (
          <View style={styles.mark}>
            <WhiteWatermark width={184} height={260} color="#4E558B" opacity={0.05} />
          </View>
        )}
      </View>
      <Image source={dashes} style={styles.dashes} />
      <Image source={points} style={styles.points} />
      <View style={styles.logo}>
        <Quillbit width={18} height={25} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.large, overflow: 'hidden', pointerEvents: 'none' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.1 },
  mark: { position: 'absolute', top: -50 },
  dashes: { bottom: 0, height: 18, left: 0, position: 'absolute', width: 152 },
  points: { height: 102, position: 'absolute', right: SPACING.s, top: SPACING.m, width: 58 },
  logo: { bottom: SPACING.m, position: 'absolute', right: SPACING.l },
});
