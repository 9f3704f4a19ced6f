import { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import type { ColorRef } from '@/theme/themeColors';
import type { GraphPosition } from '@/utils/priceGraph';
import { MARKER_SHAPES, type MarkerName, type MarkerColor } from './markerShapes';

export interface MarkersProps {
  name: MarkerName;
  /** The centers of the markers, in SVG coordinates. */
  centers: readonly GraphPosition[];
  colorRef: ColorRef;
  faintColorRef?: ColorRef;
  /** The color of an outline that separates the markers from what is behind them. */
  haloColorRef?: ColorRef;
}

/** Markers of the same kind, combined into as few paths as possible, because a graph can contain thousands. */
export const Markers = ({
  name,
  centers,
  colorRef,
  faintColorRef = colorRef,
  haloColorRef = 'transparent',
}: MarkersProps) => {
  const colors: Record<MarkerColor, string> = {
    main: useThemeColor(colorRef),
    faint: useThemeColor(faintColorRef),
    halo: useThemeColor(haloColorRef),
  };
  const shapes: readonly { path: string; fill?: MarkerColor; stroke?: MarkerColor; width?: number }[] =
    MARKER_SHAPES[name];
  return shapes.map(({ path, fill, stroke, width }) => (
    <Path
      key={path}
      d={centers.map(({ x, y }) => `M${x.toFixed(1)} ${y.toFixed(1)}${path}`).join('')}
      fill={fill ? colors[fill] : 'none'}
      stroke={stroke && colors[stroke]}
      strokeWidth={width}
      strokeLinejoin="round"
      strokeLinecap="round"
    />
  ));
};
