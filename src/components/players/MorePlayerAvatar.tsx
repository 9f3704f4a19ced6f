import { StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getAvatarSize } from './getAvatarSize';

export interface MorePlayerAvatarProps {
  nbrPlayers: number;
  small?: boolean;
  xs?: boolean;
  /** Whether the circle is shown on a pitch. */
  onField?: boolean;
}

/** A circle with the number of players who don't fit, such as "+3". */
export const MorePlayerAvatar = ({ nbrPlayers, small, xs, onField = false }: MorePlayerAvatarProps) => {
  const { containerDiameter } = getAvatarSize(small, xs);
  return (
    <ThemedView
      backgroundColorRef={onField ? 'transparentSurfaceContainerLow' : 'transparentInverseSurfaceLow'}
      style={[styles.circle, { height: containerDiameter, width: containerDiameter }]}
    >
      <Body size="small" colorRef="onSurfaceVariant">{`+${nbrPlayers}`}</Body>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', borderRadius: BORDER_RADIUS.fullCircle, justifyContent: 'center' },
});
