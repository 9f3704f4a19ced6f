import { Circle, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { IconFrame } from '@/kit/icons/IconFrame';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { ColorRef } from '@/theme/themeColors';

export interface CaptainProps {
  width?: number;
  fillColorRef?: ColorRef;
  /** The color of the letter. */
  colorRef?: ColorRef;
}

export const Captain = ({
  width,
  fillColorRef = 'captainCaptainContainer',
  colorRef = 'captainOnCaptainContainer',
}: CaptainProps) => (
  <SpokenLabel text={useTranslate()('app.captain')}>
    <IconFrame width={width}>
      <Circle cx="12" cy="12" r="10.5" fill={useThemeColor(fillColorRef)} />
      <Path d={CARD_ICONS.CommonCard.glyph} fill={useThemeColor(colorRef)} />
    </IconFrame>
  </SpokenLabel>
);
