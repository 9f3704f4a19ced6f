import { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import type { ColorRef } from '@/theme/themeColors';
import type { GraphPlace } from '@/utils/priceGraph';
import { MARKS, type MarkName, type Paint } from './markShapes';

export interface MarksProps {
  name: MarkName;
  /** Their middles, in points. */
  places: readonly GraphPlace[];
  colorRef: ColorRef;
  faintColorRef?: ColorRef;
  /** Sets them off from what lies below. */
  haloColorRef?: ColorRef;
}

/** Marks of one look, in as few paths as one mark has parts: a graph can hold thousands. */
export const Marks = ({
  name,
  places,
  colorRef,
  faintColorRef = colorRef,
  haloColorRef = 'transparent',
}: MarksProps) => {
  const colors: Record<Paint, string> = {
    main: useThemeColor(colorRef),
    faint: useThemeColor(faintColorRef),
    halo: useThemeColor(haloColorRef),
  };
  const parts: readonly { path: string; fill?: Paint; stroke?: Paint; width?: number }[] = MARKS[name];
  return parts.map(({ path, fill, stroke, width }) => (
    <Path
      key={path}
      d={places.map(({ x, y }) => `M${x.toFixed(1)} ${y.toFixed(1)}${path}`).join('')}
      fill={fill ? colors[fill] : 'none'}
      stroke={stroke && colors[stroke]}
      strokeWidth={width}
      strokeLinejoin="round"
      strokeLinecap="round"
    />
  ));
};
