import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';

/** A dial on which so many quarters have gone, from twelve o'clock on. */
const RING =
  'M9 .67a8.33 8.33 0 1 0 0 16.66A8.33 8.33 0 0 0 9 .67zm0 1.66a6.67 6.67 0 1 1 0 13.34A6.67 6.67 0 0 1 9 2.33z';
const DIALS: Partial<Record<number, string>> = {
  1: 'M9 9V2.33A6.67 6.67 0 0 1 15.67 9z',
  2: 'M9 2.33a6.67 6.67 0 0 1 0 13.34z',
  3: 'M9 9V2.33A6.67 6.67 0 1 1 2.33 9z',
};
/** A referee's whistle with its cord ring, and three strokes of sound. */
const WHISTLE =
  'M4 7.5h18.5v3.2l-5.6.9a5.6 5.6 0 1 1-10.9-1.6A3 3 0 1 1 4 7.5zm.2 1.5a1.5 1.5 0 1 0 1.3 2.2V9zM11.5 11a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM11.2.5h1.6v4h-1.6zM6.2 2l1.3-1 2.2 3.2-1.3 1zM17.8 2l-1.3-1-2.2 3.2 1.3 1z';

/** Marks the end of a quarter, and that of the fourth as the end of the game. */
export const EndOfPeriodIcon = ({ quarter = 0 }: { quarter?: number }) => {
  const color = useThemeColor('onSurface');
  const dial = DIALS[quarter];
  if (dial) {
    return (
      <Svg width={18} height={18}>
        <Path d={RING + dial} fill={color} fillRule="evenodd" />
      </Svg>
    );
  }
  return quarter === 4 ? (
    <Svg width={23} height={19}>
      <Path d={WHISTLE} fill={color} fillRule="evenodd" />
    </Svg>
  ) : null;
};
