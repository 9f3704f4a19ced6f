import Svg, { Path } from 'react-native-svg';
import { QUILL_PATH, PIXEL_PATH } from './WhiteWatermark';

interface QuillbitProps {
  /** Color of the quill. The pixel next to it is always orange. */
  color?: string;
  width?: number;
  height?: number;
}

/** The app's logo. */
export const Quillbit = ({ color = 'white', width = 40, height = 57 }: QuillbitProps) => (
  <Svg width={width} height={height} viewBox="0 0 97 136">
    <Path d={QUILL_PATH} fill={color} />
    <Path d={PIXEL_PATH} fill="#F55205" />
  </Svg>
);
