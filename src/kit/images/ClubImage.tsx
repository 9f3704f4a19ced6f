import { View } from 'react-native';
import unknownClub from '@/assets/images/unknownClub.png';
import { RoundImage } from './RoundImage';

interface ClubImageProps {
  uri?: string | null;
  size?: number;
  contain?: boolean;
  /** Color value, not a `ColorRef`. */
  backgroundColor?: string;
}

/** Small round picture of a club or a manager. Shows a placeholder without a `uri`. */
export const ClubImage = ({ uri, size, contain, backgroundColor }: ClubImageProps) => {
  const diameter = size || 24;
  return (
    <View style={{ height: diameter, width: diameter }}>
      <RoundImage uri={uri} localPath={unknownClub} contain={contain} backgroundColor={backgroundColor} />
    </View>
  );
};
