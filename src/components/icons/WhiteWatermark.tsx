import Svg, { Path } from 'react-native-svg';

export interface WhiteWatermarkProps {
  /** A colour, no token. */
  color?: string;
  opacity?: number;
  width?: number;
  height?: number;
}

/** The app's mark, to lie faintly behind other things: two columns of discs and parts of them. */
export const WhiteWatermark = ({ color = 'white', opacity = 0.2, width = 97, height = 136 }: WhiteWatermarkProps) => (
  <Svg width={width} height={height} viewBox="0 0 97 136">
    <Path
      d="M44.7 0a44.4 44.4 0 0 0 0 88.8zM22.4 91.6a22.2 22.2 0 1 1 0 44.4 22.2 22.2 0 0 1 0-44.4zM52.3 0H97v44.7A44.7 44.7 0 0 1 52.3 0zM52.3 47.2a44.4 44.4 0 0 1 0 88.8z"
      fill={color}
      opacity={opacity}
    />
  </Svg>
);
