import { StyleSheet } from 'react-native';
import { Sports } from '@/constants/sports';
import { openSelection } from '@/features/lineupBuilder/openLineup';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { hasText } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { setPositionSelected } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** The name of a football position, or the short one of a baseball slot. */
export const usePositionName = (position?: string | number) => {
  const translate = useTranslate();
  const write = useWrite();
  const sport = useAppSelector(selectLineupBuilderSport);
  if (typeof position !== 'string') return '';
  if (sport === Sports.VexaloFootball) {
    const key = `playerPositions.${position.toLowerCase()}`;
    return hasText(`${key}.one`) ? write(key as 'playerPositions.goalkeeper', { count: 1 }) : position;
  }
  const key = `playerPositionsShort.${position.toLowerCase()}`;
  return sport === Sports.VexaloBaseball && hasText(key) ? translate(key) : '';
};

interface LineupEmptySummaryCardProps {
  /** In basketball the place of the slot. */
  position?: string | number;
  lineupSummaryCardHeight: number;
  lineupSummaryCardWidth: number;
  invertColors?: boolean;
  /** A suggestion is not filled by hand. */
  isSuggestion?: boolean;
}

/** A free place of a lineup; a press leads to the cards for it. */
export const LineupEmptySummaryCard = ({
  position,
  lineupSummaryCardHeight: height,
  lineupSummaryCardWidth: width,
  invertColors = false,
  isSuggestion = false,
}: LineupEmptySummaryCardProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const name = usePositionName(position);
  const dark = useThemeColor('black', undefined, OPACITY_VALUES['[30]']);
  const light = useThemeColor('white', undefined, OPACITY_VALUES['[40]']);
  const addPlayer = write('lineupBuilder.summary.addPlayer');
  const fill = () => {
    if (position !== undefined) dispatch(setPositionSelected(position));
    openSelection();
  };
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={name ? `${addPlayer}: ${name}` : addPlayer}
      activeOpacity={ACTIVE_OPACITIES.middle}
      disabled={isSuggestion}
      borderColorRef="white"
      onPress={fill}
      style={[styles.card, { backgroundColor: invertColors ? dark : light, height, width }]}
    >
      <Icon name="AddCircle" colorRef="white" />
      <Label colorRef="white">{name || addPlayer}</Label>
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
