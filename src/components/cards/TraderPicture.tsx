import type { ComponentType } from 'react';
import { View } from 'react-native';
import { UnknownPlayer } from '@/components/cards/UnknownPlayer';
import { RoundImage } from '@/kit/images/RoundImage';

interface TraderPictureProps {
  uri?: string;
  /** Shown if there is no picture. */
  Placeholder?: ComponentType;
}

/** The picture of a manager, such as a bidder or seller. */
export const TraderPicture = ({ uri, Placeholder = UnknownPlayer }: TraderPictureProps) => (
  <View style={{ height: 40, width: 40 }}>{uri ? <RoundImage uri={uri} /> : <Placeholder />}</View>
);
