import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isVerySmallDevice, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { NewGameweekText, type NewGameweekTextProps } from './NewGameweekText';
import { SportPicker, type SportPickerProps } from './SportPicker';

interface GameweekHeaderProps extends NewGameweekTextProps, SportPickerProps {
  /** Selects the previous or the next gameweek. */
  onStep: (offset: -1 | 1) => void;
}

/** The header of a tab's first screen, with buttons for selecting the sport and the gameweek. */
export const GameweekHeader = ({ onStep, sportSelector, route, ...textProps }: GameweekHeaderProps) => {
  const t = useT();
  const arrowProps = { filled: true, neutralTransparentBackground: true, small: isVerySmallDevice };
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.row}>
      <CustomStatusbar />
      <SportPicker sportSelector={sportSelector} route={route} />
      <IconButton {...arrowProps} icon="ChevronLeft" label={t('app.previousGameweek')} onPress={() => onStep(-1)} />
      <NewGameweekText {...textProps} />
      <IconButton {...arrowProps} icon="ChevronRight" label={t('app.nextGameweek')} onPress={() => onStep(1)} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: isVerySmallDevice ? SPACING.xxs : SPACING.s,
    height: 80,
    paddingRight: MAIN_CONTAINER_PADDING,
    paddingLeft: SPACING.xs,
    width: '100%',
  },
});
