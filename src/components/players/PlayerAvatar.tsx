import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { getAvatarHeight } from '@/theme/playerSizes';
import { SMALL_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';
import { Captain } from './Captain';
import { getAvatarSize } from './getAvatarSize';
import { UnknownPlayerAvatar } from './UnknownPlayerAvatar';

export interface PlayerAvatarProps {
  /** The URL of the player's picture. */
  avatar?: string | null;
  /** Whether the picture fills the whole circle. */
  cardPicture?: boolean;
  /** Determines the placeholder if there is no picture. */
  sport?: Sports;
  small?: boolean;
  xs?: boolean;
  /** Whether the avatar is shown on a pitch. */
  onField?: boolean;
  /** Makes the player stand out from others on a pitch. */
  emphasized?: boolean;
  captainBadge?: boolean;
  /** The label for screen readers. Only needed if the player's name isn't visible next to the picture. */
  name?: string;
}

/** A player's round picture without a border. Use `DeprecatedPlayerAvatar` if it needs one. */
export const PlayerAvatar = ({
  avatar,
  cardPicture = false,
  sport,
  small = false,
  xs = false,
  onField = false,
  emphasized = false,
  captainBadge = false,
  name,
}: PlayerAvatarProps) => {
  const { containerDiameter, pictureDiameter } = getAvatarSize(small, xs);
  const onFieldColorRef = emphasized ? 'surfaceContainerHigh' : 'transparentSurfaceContainerLow';
  return (
    // A collapsed view would lose its label on iOS and Android
    <View collapsable={!name} role={name ? 'img' : undefined} aria-label={name}>
      <ThemedView
        backgroundColorRef={onField ? onFieldColorRef : 'transparentInverseSurfaceLow'}
        style={[styles.circle, { height: containerDiameter, width: containerDiameter }]}
      >
        {avatar ? (
          <Image
            source={avatar}
            recyclingKey={avatar}
            contentFit={cardPicture ? 'cover' : 'contain'}
            style={
              cardPicture
                ? styles.card
                : [
                    styles.portrait,
                    {
                      borderRadius: pictureDiameter / 2,
                      height: getAvatarHeight(pictureDiameter),
                      width: pictureDiameter,
                    },
                  ]
            }
          />
        ) : (
          <UnknownPlayerAvatar
            size={containerDiameter}
            sport={sport}
            colorRef={onField && !emphasized ? 'outlineVariant' : undefined}
          />
        )}
      </ThemedView>
      {captainBadge && (
        <View style={styles.captain}>
          <Captain width={SMALL_ICON_WIDTH} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  card: { height: '100%', width: '100%' },
  /** Lets the circle cut off the lower edge of the picture. */
  portrait: { bottom: -2 },
  captain: { position: 'absolute', right: -2, top: -2 },
});
