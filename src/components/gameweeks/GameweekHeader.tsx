import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isVerySmallDevice, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { NewGameweekText, type NewGameweekTextProps } from './NewGameweekText';
import { SportPicker, type SportPickerProps } from './SportPicker';

interface GameweekHeaderProps extends NewGameweekTextProps, SportPickerProps {
  /** To the gameweek before, or to the one after. */
  step: (offset: -1 | 1) => void;
}

/** The sport and the gameweek that a tab's home shows, with the gameweeks before and after. */
export const GameweekHeader = ({ step, sportSelector, route, ...text }: GameweekHeaderProps) => {
  const write = useWrite();
  const arrow = { filled: true, neutralTransparentBackground: true, small: isVerySmallDevice };
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.row}>
      <CustomStatusbar />
      <SportPicker sportSelector={sportSelector} route={route} />
      <IconButton {...arrow} icon="ChevronLeft" label={write('app.previousGameweek')} onPress={() => step(-1)} />
      <NewGameweekText {...text} />
      <IconButton {...arrow} icon="ChevronRight" label={write('app.nextGameweek')} onPress={() => step(1)} />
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
