import { StyleSheet, View } from 'react-native';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import { SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT } from '@/features/lineupBuilder/lineupCardsLayout';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { setSelectedSuggestedLineup } from '@/store/lineupSuggestion/lineupSuggestionSlice';
import {
  selectCanRevertLineups,
  selectLineupSuggestionIsLoading,
  selectLineupSuggestionLongLoadingTime,
  selectSelectedSuggestedLineup,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

const CHOICES = [
  [SuggestedLineup.Previous, 'buttons.previous_feminine'],
  [SuggestedLineup.Current, 'buttons.current_feminine'],
] as const;
const HIT_SLOP = { top: 10, bottom: 10 };

/** Leads to the suggestion before and back, where there is one. */
export const SwitchLineup = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectLineupSuggestionIsLoading);
  const isLong = useAppSelector(selectLineupSuggestionLongLoadingTime);
  const canRevert = useAppSelector(selectCanRevertLineups);
  const selected = useAppSelector(selectSelectedSuggestedLineup);
  if (isLoading && isLong) {
    return (
      <View role="status" style={styles.place}>
        <Body colorRef="white">{write('lineupBuilder.suggestion.longLoading')}</Body>
      </View>
    );
  }
  return (
    <View style={styles.place}>
      {canRevert && (
        <ThemedView role="radiogroup" backgroundColorRef="black" style={styles.pill}>
          {CHOICES.map(([value, text]) => (
            <ThemedTouchableOpacity
              key={value}
              role="radio"
              aria-checked={value === selected}
              disabled={isLoading || value === selected}
              hitSlop={HIT_SLOP}
              backgroundColorRef={value === selected ? 'white' : 'transparent'}
              onPress={() => dispatch(setSelectedSuggestedLineup(value))}
              style={styles.choice}
            >
              <Label colorRef={value === selected ? 'black' : 'white'}>{write(text)}</Label>
            </ThemedTouchableOpacity>
          ))}
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', height: SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT, justifyContent: 'center' },
  pill: { borderRadius: BORDER_RADIUS.halfCircle, flexDirection: 'row', gap: SPACING.s, padding: SPACING.xxs },
  choice: {
    borderRadius: BORDER_RADIUS.halfCircle,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: SPACING.m,
  },
});
