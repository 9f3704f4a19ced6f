import { StyleSheet } from 'react-native';
import { Sports } from '@/constants/sports';
import { openCardSelection } from '@/features/lineupBuilder/openLineup';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { setPositionSelected } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/**
 * Returns the name of a football position or the short name of a baseball position. Returns an empty string for
 * basketball slots, which have no position.
 */
export const usePositionName = (position?: string | number) => {
  const translate = useTranslate();
  const t = useT();
  const sport = useAppSelector(selectLineupBuilderSport);
  if (typeof position !== 'string') return '';
  if (sport === Sports.VexaloFootball) {
    const key = `playerPositions.${position.toLowerCase()}`;
    return isTextKey(`${key}.one`) ? t(key as 'playerPositions.goalkeeper', { count: 1 }) : position;
  }
  const key = `playerPositionsShort.${position.toLowerCase()}`;
  return sport === Sports.VexaloBaseball && isTextKey(key) ? translate(key) : '';
};

interface LineupEmptySummaryCardProps {
  /** The player position, or the index of the slot in basketball. */
  position?: string | number;
  lineupSummaryCardHeight: number;
  lineupSummaryCardWidth: number;
  invertColors?: boolean;
  /** Disables the card. Used in suggested lineups, except in baseball. */
  isSuggestion?: boolean;
}

/** Empty lineup slot. Tapping it opens the card selection for that slot. */
export const LineupEmptySummaryCard = ({
  position,
  lineupSummaryCardHeight: height,
  lineupSummaryCardWidth: width,
  invertColors = false,
  isSuggestion = false,
}: LineupEmptySummaryCardProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const positionName = usePositionName(position);
  const darkColor = useThemeColor('black', undefined, OPACITY_VALUES['[30]']);
  const lightColor = useThemeColor('white', undefined, OPACITY_VALUES['[40]']);
  const addPlayer = t('lineupBuilder.summary.addPlayer');
  const openSelection = () => {
    if (position !== undefined) dispatch(setPositionSelected(position));
    openCardSelection();
  };
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={positionName ? `${addPlayer}: ${positionName}` : addPlayer}
      disabled={isSuggestion}
      borderColorRef="white"
      onPress={openSelection}
      style={[styles.card, { backgroundColor: invertColors ? darkColor : lightColor, height, width }]}
    >
      <Icon name="AddCircle" colorRef="white" />
      <Label colorRef="white">{positionName || addPlayer}</Label>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    borderWidth: 2,
    gap: SPACING.s,
    justifyContent: 'center',
  },
});
