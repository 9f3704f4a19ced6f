import type { ComponentType } from 'react';
import { View } from 'react-native';
import { UnknownPlayer } from '@/components/cards/UnknownPlayer';
import { RoundImage } from '@/kit/images/RoundImage';

interface DealerPictureProps {
  uri?: string;
  /** What stands in for a missing picture. */
  Placeholder?: ComponentType;
}

/** A manager who bids, buys or sells. */
export const DealerPicture = ({ uri, Placeholder = UnknownPlayer }: DealerPictureProps) => (
  <View style={{ height: 40, width: 40 }}>{uri ? <RoundImage uri={uri} /> : <Placeholder />}</View>
);
