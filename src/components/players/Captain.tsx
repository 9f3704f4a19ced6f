import { Circle, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { SvgIcon } from '@/kit/icons/SvgIcon';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { ColorRef } from '@/theme/themeColors';

export interface CaptainProps {
  width?: number;
  fillColorRef?: ColorRef;
  /** The color of the letter. */
  colorRef?: ColorRef;
}

/** The captain's badge, a "C" in a circle. The letter's path is taken from the icon for common cards. */
export const Captain = ({
  width,
  fillColorRef = 'captainCaptainContainer',
  colorRef = 'captainOnCaptainContainer',
}: CaptainProps) => (
  <SpokenLabel text={useTranslate()('app.captain')}>
    <SvgIcon width={width}>
      <Circle cx="12" cy="12" r="10.5" fill={useThemeColor(fillColorRef)} />
      <Path d={CARD_ICONS.CommonCard.glyph} fill={useThemeColor(colorRef)} />
    </SvgIcon>
  </SpokenLabel>
);
