import { StyleSheet, View } from 'react-native';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import { SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT } from '@/features/lineupBuilder/lineupCardsLayout';
import { useT } from '@/hooks/useT';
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

const LINEUP_OPTIONS = [
  [SuggestedLineup.Previous, 'buttons.previous_feminine'],
  [SuggestedLineup.Current, 'buttons.current_feminine'],
] as const;
const HIT_SLOP = { top: 10, bottom: 10 };

/**
 * Switches between the current and the previous suggestion. Shows a message instead if a suggestion takes a long time
 * to load.
 */
export const SwitchLineup = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectLineupSuggestionIsLoading);
  const isSlow = useAppSelector(selectLineupSuggestionLongLoadingTime);
  const hasPreviousLineup = useAppSelector(selectCanRevertLineups);
  const selectedLineup = useAppSelector(selectSelectedSuggestedLineup);
  if (isLoading && isSlow) {
    return (
      <View role="status" style={styles.place}>
        <Body colorRef="white">{t('lineupBuilder.suggestion.longLoading')}</Body>
      </View>
    );
  }
  return (
    <View style={styles.place}>
      {hasPreviousLineup && (
        <ThemedView role="radiogroup" backgroundColorRef="black" style={styles.pill}>
          {LINEUP_OPTIONS.map(([lineup, textKey]) => (
            <ThemedTouchableOpacity
              key={lineup}
              role="radio"
              aria-checked={lineup === selectedLineup}
              disabled={isLoading || lineup === selectedLineup}
              hitSlop={HIT_SLOP}
              backgroundColorRef={lineup === selectedLineup ? 'white' : 'transparent'}
              onPress={() => dispatch(setSelectedSuggestedLineup(lineup))}
              style={styles.choice}
            >
              <Label colorRef={lineup === selectedLineup ? 'black' : 'white'}>{t(textKey)}</Label>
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
