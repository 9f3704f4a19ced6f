import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  selectLineupSuggestionIsLoading,
  selectLineupSuggestionLongLoadingTime,
  selectPreviousLineupIsSelected,
} from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { CARD_OVERLAY_Z_INDEX } from './suggestionSizes';

/** Over a card that is not the latest suggestion, or that another one may replace soon. */
export const LineupCardDarkMask = () => {
  const isPrevious = useAppSelector(selectPreviousLineupIsSelected);
  const isLong = useAppSelector(
    (state) => selectLineupSuggestionIsLoading(state) && selectLineupSuggestionLongLoadingTime(state),
  );
  return isPrevious || isLong ? <ThemedView backgroundColorRef="black" style={styles.mask} /> : null;
};

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, opacity: 0.5, zIndex: CARD_OVERLAY_Z_INDEX },
});
