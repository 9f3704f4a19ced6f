import Svg, { Path } from 'react-native-svg';

// SVG paths of the app's logo, a quill that writes a pixel. They fill a view box of 97 × 136.
export const QUILL_PATH =
  'M93.7 9.5C22.6 30.6 2.2 83.5 21 104.8C34.7 71.8 62.1 36.2 93.7 9.5zM97 11.3C94.3 30.2 88.5 48.3 79.1 64.6L48.5 68C62.6 46.1 78.7 27.6 97 11.3zM74.7 71.5C62.3 90.4 42.8 105.2 25.2 107C30.1 96.5 36.7 85.5 43.7 75.1z';
export const PIXEL_PATH = 'M0 109.4L17.1 109.4L17.1 126.5L0 126.5z';

interface WhiteWatermarkProps {
  /** Color value, not a `ColorRef`. */
  color?: string;
  opacity?: number;
  width?: number;
  height?: number;
}

/** The app's logo in a single color, by default as a faint background decoration. */
export const WhiteWatermark = ({ color = 'white', opacity = 0.2, width = 97, height = 136 }: WhiteWatermarkProps) => (
  <Svg width={width} height={height} viewBox="0 0 97 136">
    <Path d={QUILL_PATH + PIXEL_PATH} fill={color} opacity={opacity} />
  </Svg>
);
