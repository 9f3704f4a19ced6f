import { Circle, Path } from 'react-native-svg';
import { Captain } from '@/components/players/Captain';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SvgIcon } from '@/kit/icons/SvgIcon';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { removeCaptainFromLineup } from '@/store/lineupBuilder/lineupsSlice';
import { selectCurrentFootballLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import { DEFAULT_ICON_WIDTH, getHitSlop, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

/** Badge on the cards that the user can select as captain. */
const CaptainSelection = ({ colorRef = 'surfaceContainer' }: { colorRef?: ColorRef }) => {
  const color = useThemeColor('captainOnSurfaceContainer');
  return (
    <SvgIcon>
      <Circle cx="12" cy="12" r="10.5" fill={useThemeColor(colorRef)} stroke={color} />
      <Path d={CARD_ICONS.CommonCard.glyph} fill={color} />
    </SvgIcon>
  );
};

interface CaptainIndicatorComponentProps {
  isCaptain: boolean;
  /** Whether the user is picking a captain. If so, tapping the badge selects the card below it. */
  pickCaptain: boolean;
  /** Whether the lineup is a suggestion, whose captain can't be changed. */
  isSuggestion?: boolean;
}

/**
 * Badge on the captain's card. While the user is picking a captain, all eligible cards have a badge. Tapping the
 * captain's badge removes the captain so that the user can pick another.
 */
export const CaptainIndicatorComponent = ({
  isCaptain,
  pickCaptain,
  isSuggestion = false,
}: CaptainIndicatorComponentProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const lineupId = useAppSelector((state) => selectCurrentFootballLineup(state)?.id);
  if (!lineupId || (!isCaptain && !pickCaptain)) return null;
  const canChangeCaptain = !pickCaptain && !isSuggestion;
  return (
    <ThemedTouchableOpacity
      role={canChangeCaptain ? 'button' : undefined}
      aria-label={canChangeCaptain ? t('lineupBuilder.summary.changeCaptain') : undefined}
      accessible={canChangeCaptain}
      disabled={!canChangeCaptain}
      hitSlop={getHitSlop(DEFAULT_ICON_WIDTH, ['left', 'top'])}
      backgroundColorRef="transparent"
      onPress={() => dispatch(removeCaptainFromLineup({ lineupId }))}
      style={cornerStyle}
    >
      {isCaptain ? <Captain /> : <CaptainSelection />}
    </ThemedTouchableOpacity>
  );
};

const cornerStyle = { left: SPACING.xxs, position: 'absolute', top: SPACING.xxs, zIndex: 1 } as const;
