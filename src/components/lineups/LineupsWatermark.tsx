import Svg, { Path } from 'react-native-svg';
import { QUILL_PATH, PIXEL_PATH } from '@/kit/icons/WhiteWatermark';

/** A small, semi-transparent app logo for the corner of a lineup. */
export const LineupsWatermark = () => (
  <Svg width={17} height={23} viewBox="0 0 97 136" opacity={0.3}>
    <Path d={QUILL_PATH} fill="#056155" />
    <Path d={PIXEL_PATH} fill="#F55205" />
  </Svg>
);
