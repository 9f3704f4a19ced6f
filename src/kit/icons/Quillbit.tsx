import Svg, { Path } from 'react-native-svg';
import { QUILL, WRITTEN_PIXEL } from './WhiteWatermark';

interface QuillbitProps {
  /** That of the quill: what it has written is orange. */
  color?: string;
  width?: number;
  height?: number;
}

/** The app's mark. */
export const Quillbit = ({ color = 'white', width = 40, height = 57 }: QuillbitProps) => (
  <Svg width={width} height={height} viewBox="0 0 97 136">
    <Path d={QUILL} fill={color} />
    <Path d={WRITTEN_PIXEL} fill="#F55205" />
  </Svg>
);
