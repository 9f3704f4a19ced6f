import Svg, { Path } from 'react-native-svg';
import { QUILL, WRITTEN_PIXEL } from '@/kit/icons/WhiteWatermark';

/** The app's mark, faint and small, for the corner of a lineup. */
export const LineupsWatermark = () => (
  <Svg width={17} height={23} viewBox="0 0 97 136" opacity={0.3}>
    <Path d={QUILL} fill="#056155" />
    <Path d={WRITTEN_PIXEL} fill="#F55205" />
  </Svg>
);
