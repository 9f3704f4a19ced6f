import { View } from 'react-native';
import unknownClub from '@/assets/images/unknownClub.png';
import { RoundImage } from './RoundImage';

interface ClubImageProps {
  uri?: string | null;
  size?: number;
  contain?: boolean;
  /** A colour value, not a token. */
  backgroundColor?: string;
}

/** A manager's club or a small flag. */
export const ClubImage = ({ uri, size, contain, backgroundColor }: ClubImageProps) => {
  const length = size || 24;
  return (
    <View style={{ height: length, width: length }}>
      <RoundImage uri={uri} localPath={unknownClub} contain={contain} backgroundColor={backgroundColor} />
    </View>
  );
};
