import Svg, { Circle, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { DEFAULT_ICON_WIDTH } from '@/theme/sizes';

const FocusRing = () => (
  <Circle
    cx={12}
    cy={12}
    r={11}
    fill="none"
    stroke={useThemeColor('primary')}
    strokeWidth={2}
    strokeLinecap="round"
    strokeDasharray={[10, 10]}
  />
);

const svgProps = { width: DEFAULT_ICON_WIDTH, height: DEFAULT_ICON_WIDTH, viewBox: '0 0 24 24' };

/** Placeholder for a manager without a profile picture. */
export const GalleryIcon = ({ focused = false }: { focused?: boolean }) => (
  <Svg {...svgProps}>
    <Circle cx={12} cy={12} r={9.5} fill="#BDBDBD" stroke="white" />
    <Path
      d="M12 5.8a3.2 3.2 0 1 1 0 6.4 3.2 3.2 0 0 1 0-6.4zM5.9 18.6c.6-2.9 3.1-5 6.1-5s5.5 2.1 6.1 5a9 9 0 0 1-12.2 0z"
      fill="gray"
    />
    {focused && <FocusRing />}
  </Svg>
);

/** Ring around the user's picture in the tab bar, shown while the tab is selected. */
export const GalleryEllipseIcon = () => (
  <Svg {...svgProps}>
    <FocusRing />
  </Svg>
);
