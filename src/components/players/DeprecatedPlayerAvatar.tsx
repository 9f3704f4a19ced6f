import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { Sports } from '@/constants/sports';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { AVATAR_EMPHASIS_SPACE, AVATAR_EMPHASIS_WIDTH, getAvatarHeight } from '@/theme/playerSizes';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { Captain } from './Captain';
import { getAvatarSize } from './getAvatarSize';
import { UnknownPlayerAvatar } from './UnknownPlayerAvatar';

export interface DeprecatedPlayerAvatarProps {
  /** The URL of the player's picture. */
  avatar?: string;
  /** Determines the placeholder if there is no picture. */
  sport?: Sports;
  small?: boolean;
  xs?: boolean;
  /** Whether the avatar is shown on a field or court. */
  onField?: boolean;
  withBorder?: boolean;
  /** Adds a ring around the picture, open at the bottom. */
  emphasized?: boolean;
  lowOpacity?: boolean;
  captainBadge?: boolean;
  backgroundColorRef?: ColorRef;
  /** The color of the border and the ring. */
  borderColorRef?: ColorRef;
}

/**
 * A player's round picture with an optional border or ring, for basketball and baseball games. It isn't actually
 * deprecated, because nothing replaces it there. Use `PlayerAvatar` for pictures without a border.
 */
export const DeprecatedPlayerAvatar = ({
  avatar,
  sport,
  small = false,
  xs = false,
  onField = false,
  withBorder = false,
  emphasized = false,
  lowOpacity = false,
  captainBadge = false,
  backgroundColorRef = onField && !avatar ? 'surfaceContainerHighest' : 'transparentInverseSurfaceLow',
  borderColorRef = onField ? 'white' : 'outline',
}: DeprecatedPlayerAvatarProps) => {
  const { containerDiameter, pictureDiameter } = getAvatarSize(small, xs);
  const diameter = containerDiameter + 2 * (AVATAR_EMPHASIS_WIDTH + AVATAR_EMPHASIS_SPACE) + AVATAR_EMPHASIS_WIDTH;
  const ringColor = useThemeColor(borderColorRef);
  return (
    <View
      style={[
        styles.box,
        { height: diameter, width: diameter },
        withBorder && [styles.border, { borderColor: ringColor }],
        lowOpacity && styles.lowOpacity,
      ]}
    >
      <ThemedView
        backgroundColorRef={backgroundColorRef}
        style={[styles.circle, { height: containerDiameter, width: containerDiameter }]}
      >
        {avatar ? (
          <Image
            source={avatar}
            recyclingKey={avatar}
            contentFit="contain"
            style={[styles.picture, { height: getAvatarHeight(pictureDiameter), width: pictureDiameter }]}
          />
        ) : (
          <UnknownPlayerAvatar size={containerDiameter} sport={sport} />
        )}
      </ThemedView>
      {emphasized && <AvatarEmphasis diameter={diameter} color={ringColor} />}
      {captainBadge && (
        <View style={styles.captain}>
          <Captain width={SMALL_ICON_WIDTH} />
        </View>
      )}
    </View>
  );
};

interface AvatarEmphasisProps {
  diameter: number;
  /** A color value, not a `ColorRef`. */
  color: string;
}

/** The visible fraction of the ring, from 0 to 1. The rest is the gap at the bottom. */
const VISIBLE_RING_FRACTION = 0.8;

/** A ring around the avatar, open at the bottom. */
const AvatarEmphasis = ({ diameter, color }: AvatarEmphasisProps) => {
  const radius = (diameter - 2 * AVATAR_EMPHASIS_WIDTH) / 2;
  return (
    <View style={styles.ring}>
      <Svg width={diameter} height={diameter}>
        <Circle
          cx={diameter / 2}
          cy={diameter / 2}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={AVATAR_EMPHASIS_WIDTH}
          strokeLinecap="round"
          strokeDasharray={VISIBLE_RING_FRACTION * 2 * Math.PI * radius}
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  border: { borderRadius: BORDER_RADIUS.fullCircle, borderWidth: AVATAR_EMPHASIS_WIDTH },
  lowOpacity: { opacity: 0.3 },
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  picture: { borderRadius: BORDER_RADIUS.fullCircle, bottom: -2 },
  captain: { position: 'absolute', right: SPACING.xxs, top: SPACING.m },
  ring: { pointerEvents: 'none', position: 'absolute', transform: [{ rotate: '126deg' }] },
});
