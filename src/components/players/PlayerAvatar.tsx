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
  /** The address of his picture. */
  avatar?: string | null;
  /** The picture shows his card. */
  cardPicture?: boolean;
  /** Chooses what stands in for a missing picture. */
  sport?: Sports;
  small?: boolean;
  xs?: boolean;
  /** On a pitch. */
  onField?: boolean;
  /** Stands out from others on a pitch. */
  emphasized?: boolean;
  captainBadge?: boolean;
  /** For screen readers, where no text names him. */
  name?: string;
}

/** A player's round picture, without a border. Where one marks him: `DeprecatedPlayerAvatar`. */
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
    // Phones do without a view that draws nothing, and so without its words.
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
  /** The circle hides its lower edge. */
  portrait: { bottom: -2 },
  captain: { position: 'absolute', right: -2, top: -2 },
});
