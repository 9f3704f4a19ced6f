import { Circle, Path } from 'react-native-svg';
import { Captain } from '@/components/players/Captain';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import { IconFrame } from '@/kit/icons/IconFrame';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { removeCaptainFromLineup } from '@/store/lineupBuilder/lineupsSlice';
import { selectCurrentFootballLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import { ACTIVE_OPACITIES, DEFAULT_ICON_WIDTH, getHitSlop, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

/** The ring of a card that may become captain. */
const CaptainSelection = ({ colorRef = 'surfaceContainer' }: { colorRef?: ColorRef }) => {
  const color = useThemeColor('captainOnSurfaceContainer');
  return (
    <IconFrame>
      <Circle cx="12" cy="12" r="10.5" fill={useThemeColor(colorRef)} stroke={color} />
      <Path d={CARD_ICONS.CommonCard.glyph} fill={color} />
    </IconFrame>
  );
};

interface CaptainIndicatorProps {
  isCaptain: boolean;
  /** The manager is choosing: a press goes to the card below. */
  pickCaptain: boolean;
  /** A suggestion names its own captain. */
  isSuggestion?: boolean;
}

/** In the corner of a card that may be captain. The captain's own is pressed to choose anew. */
export const CaptainIndicatorComponent = ({ isCaptain, pickCaptain, isSuggestion = false }: CaptainIndicatorProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const lineupId = useAppSelector((state) => selectCurrentFootballLineup(state)?.id);
  if (!lineupId || (!isCaptain && !pickCaptain)) return null;
  const isPressed = !pickCaptain && !isSuggestion;
  return (
    <ThemedTouchableOpacity
      role={isPressed ? 'button' : undefined}
      aria-label={isPressed ? write('lineupBuilder.summary.changeCaptain') : undefined}
      accessible={isPressed}
      disabled={!isPressed}
      activeOpacity={ACTIVE_OPACITIES.middle}
      hitSlop={getHitSlop(DEFAULT_ICON_WIDTH, ['left', 'top'])}
      backgroundColorRef="transparent"
      onPress={() => dispatch(removeCaptainFromLineup({ lineupId }))}
      style={corner}
    >
      {isCaptain ? <Captain /> : <CaptainSelection />}
    </ThemedTouchableOpacity>
  );
};

const corner = { left: SPACING.xxs, position: 'absolute', top: SPACING.xxs, zIndex: 1 } as const;
