import type { ComponentType } from 'react';
import { View } from 'react-native';
import { UnknownPlayer } from '@/components/cards/UnknownPlayer';
import { RoundImage } from '@/kit/images/RoundImage';
import { SPACING } from '@/theme/sizes';

interface TraderPictureProps {
  uri?: string;
  /** Shown if there is no picture. */
  Placeholder?: ComponentType;
  /** Adds a margin around the picture, for low rows. */
  small?: boolean;
}

/** The picture of a manager, such as a bidder or seller. */
export const TraderPicture = ({ uri, Placeholder = UnknownPlayer, small = false }: TraderPictureProps) => (
  <View style={{ height: 40, padding: small && uri ? SPACING.xxs : 0, width: 40 }}>
    {uri ? <RoundImage uri={uri} /> : <Placeholder />}
  </View>
);
