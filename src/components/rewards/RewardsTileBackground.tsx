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

interface TileBackground {
  /** The direction of the gradient in degrees. As in CSS, 0 points up and angles increase clockwise. */
  angle: number;
  colors: [string, string, ...string[]];
  locations: [number, number, ...number[]];
  /** A large, faint icon in the background. If missing, the app's logo is shown instead. */
  watermark?: { icon: IconName; width: number };
  overlayColorRef?: ColorRef;
}

const TILE_BACKGROUNDS: Record<RewardLevel, TileBackground> = {
  [RewardLevel.noReward]: {
    angle: 252,
    colors: ['#0F0CAE', '#9484A5'],
    locations: [0, 1],
    overlayColorRef: 'transparentSurfaceContainerHigh',
  },
  [RewardLevel.low]: {
    angle: 248,
    colors: ['#8DDAD5', '#00CDAC'],
    locations: [0.1302, 0.9134],
    watermark: { icon: 'ThumbUp', width: 160 },
    overlayColorRef: 'containersSurfaceTransparentWhitePressFixed',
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

/**
 * Returns the start and end of the gradient. As in CSS, the line between them runs through the center and is long
 * enough for the colors to reach the corners.
 */
const getGradientEndpoints = (angle: number, width: number, height: number) => {
  const [sine, cosine] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  const halfLength = (Math.abs(width * sine) + Math.abs(height * cosine)) / 2;
  const getPoint = (length: number) => ({ x: 0.5 + (length * sine) / width, y: 0.5 - (length * cosine) / height });
  return { start: getPoint(-halfLength), end: getPoint(halfLength) };
};

export interface RewardsTileBackgroundProps {
  /** A missing or unknown level is treated as `noReward`. */
  level?: RewardLevel;
  height: number;
}

/** The background of a tile with rewards. Its colors and icon reflect how valuable the rewards are. */
export const RewardsTileBackground = ({ level = RewardLevel.noReward, height }: RewardsTileBackgroundProps) => {
  const { angle, colors, locations, watermark, overlayColorRef } =
    TILE_BACKGROUNDS[level] ?? TILE_BACKGROUNDS[RewardLevel.noReward];
  return (
    <View style={[StyleSheet.absoluteFill, styles.tile]}>
      <LinearGradient
        colors={colors}
        locations={locations}
        {...getGradientEndpoints(angle, WIDTH_WITH_PADDING, height)}
        style={StyleSheet.absoluteFill}
      />
      {overlayColorRef && <ThemedView backgroundColorRef={overlayColorRef} style={StyleSheet.absoluteFill} />}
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
