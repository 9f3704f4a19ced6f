import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  selectLineupSuggestionIsLoading,
  selectLineupSuggestionLongLoadingTime,
  selectPreviousLineupIsSelected,
} from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { CARD_OVERLAY_Z_INDEX } from './suggestionSizes';

/** Darkens a card while the previous suggestion is shown or a new one takes long to load. */
export const LineupCardDarkMask = () => {
  const isPrevious = useAppSelector(selectPreviousLineupIsSelected);
  const isSlow = useAppSelector(
    (state) => selectLineupSuggestionIsLoading(state) && selectLineupSuggestionLongLoadingTime(state),
  );
  return isPrevious || isSlow ? <ThemedView backgroundColorRef="black" style={styles.mask} /> : null;
};

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, opacity: 0.5, zIndex: CARD_OVERLAY_Z_INDEX },
});
