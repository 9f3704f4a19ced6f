import { useId } from 'react';
import { LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import type { ColorRef } from '@/theme/themeColors';
import { IconFrame } from './IconFrame';

/** What stands on a card of each scarcity: its letter, or a star. */
export const CARD_ICONS = {
  CommonCard: {
    scarcity: 'common',
    glyph:
      'M7.02 11.89q0-1.52.65-2.7t1.82-1.84 2.65-.67q1.82 0 3.12.96 1.29.96 1.72 2.62h-2.73q-.3-.64-.86-.97-.56-.34-1.27-.34-1.15 0-1.86.8t-.72 2.13.72 2.14q.7.8 1.86.8.7 0 1.27-.33.56-.34.86-.98h2.73q-.43 1.66-1.72 2.61-1.3.95-3.11.95-1.49 0-2.66-.66t-1.82-1.84q-.65-1.17-.65-2.69',
  },
  LimitedCard: { scarcity: 'limited', glyph: 'M11.82 6.8v8.28h3.25V17H9.33V6.8' },
  MultiCard: {
    scarcity: 'multi',
    glyph:
      'M11.8 7.86q.2-.46.4 0l.95 2.17q.2.46.7.51l2.36.23q.5.05.12.38l-1.77 1.58q-.37.33-.27.82l.51 2.32q.11.48-.32.23l-2.05-1.2q-.43-.25-.86 0l-2.05 1.2q-.43.25-.32-.23l.51-2.32q.1-.49-.27-.82l-1.77-1.58q-.38-.33.12-.38l2.36-.23q.5-.05.7-.51Z',
  },
  RareCard: {
    scarcity: 'rare',
    glyph:
      'M16.2 17h-2.8l-2.12-3.85h-.6V17H8.2V6.8h4.17q1.2 0 2.05.42t1.27 1.16q.43.73.43 1.63 0 1.02-.58 1.82-.57.8-1.7 1.13zm-5.52-8.14v2.53h1.54q.68 0 1.03-.33.34-.34.34-.95 0-.58-.34-.91t-1.03-.34',
  },
  SuperRareCard: {
    scarcity: 'superRare',
    glyph:
      'M12.13 17.1q-1.12 0-2-.36-.9-.36-1.42-1.08-.53-.7-.56-1.71h2.64q.06.57.4.86.33.3.87.3.55 0 .87-.25.32-.26.32-.7 0-.39-.26-.63-.25-.25-.62-.4-.37-.17-1.05-.37-1-.3-1.62-.61-.62-.3-1.07-.9t-.45-1.56q0-1.42 1.03-2.23 1.03-.8 2.69-.8 1.68 0 2.72.8 1.03.8 1.1 2.25h-2.69q-.03-.5-.36-.78-.34-.29-.86-.29-.45 0-.72.24-.28.24-.28.7 0 .49.46.77.47.27 1.46.6.98.33 1.6.63t1.07.89.45 1.5q0 .87-.44 1.58-.45.7-1.29 1.13t-1.99.42',
  },
  UniqueCard: {
    scarcity: 'unique',
    glyph:
      'M7.73 6.8h2.48v6.1q0 .92.45 1.41.45.5 1.32.5t1.34-.5q.47-.5.47-1.4V6.8h2.48v6.09q0 1.36-.58 2.3-.58.95-1.56 1.43t-2.19.48-2.16-.47-1.5-1.42q-.55-.96-.55-2.32',
  },
} as const;

interface CardIconProps {
  name: keyof typeof CARD_ICONS;
  width?: number;
  /** The colours that choosers give to what is not selected or is disabled turn the card grey; others change nothing. */
  colorRef?: ColorRef;
}

export const CardIcon = ({ name, width, colorRef }: CardIconProps) => {
  'use memo';
  const { scarcity, glyph } = CARD_ICONS[name];
  // Choosers never offer these two.
  const canBeGrey = scarcity !== 'common' && scarcity !== 'multi';
  const isGrey = canBeGrey && (colorRef === 'onSurfaceVariant' || colorRef === 'onDisable');
  const start = useThemeColor(isGrey ? 'onSurfaceVariant' : `${scarcity}LinearStart`);
  const end = useThemeColor(isGrey ? 'onSurfaceVariant' : `${scarcity}LinearEnd`);
  // In a browser all drawings of a page share the names in them.
  const gradient = useId();
  return (
    <IconFrame width={width}>
      <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="12" y1="2" x2="12" y2="22">
        <Stop offset="0" stopColor={start} />
        <Stop offset="1" stopColor={end} />
      </LinearGradient>
      <Rect x="4.5" y="2" width="15" height="20" rx="2" fill={`url(#${gradient})`} />
      <Path d={glyph} fill={useThemeColor('surfaceContainer')} />
    </IconFrame>
  );
};
