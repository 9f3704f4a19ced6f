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
  const isPreviousLineupShown = useAppSelector(selectPreviousLineupIsSelected);
  const isLoadingSlowly = useAppSelector(
    (state) => selectLineupSuggestionIsLoading(state) && selectLineupSuggestionLongLoadingTime(state),
  );
  return isPreviousLineupShown || isLoadingSlowly ? (
    <ThemedView backgroundColorRef="black" style={styles.mask} />
  ) : null;
};

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, opacity: 0.5, zIndex: CARD_OVERLAY_Z_INDEX },
});
