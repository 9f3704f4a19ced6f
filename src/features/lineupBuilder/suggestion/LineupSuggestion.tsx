import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineupSummaryError } from '@/features/lineupBuilder/summary/LineupSummaryError';
import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { ThemedView } from '@/kit/themed/ThemedView';
import { resetSuggestionToastMessage } from '@/store/lineupSuggestion/lineupSuggestionSlice';
import { fetchLineupSuggestionAction, openLineupSuggestion } from '@/store/lineupSuggestion/operations';
import {
  selectLineupSuggestionIsError,
  selectLineupSuggestionTakeBackLoading,
  selectSuggestionToastMessage,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout, BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { DiscardedPlayersReminder } from './DiscardedPlayersReminder';
import { LineupSuggestionCards } from './LineupSuggestionCards';
import { LineupSuggestionFooter } from './LineupSuggestionFooter';
import { LineupSuggestionHeader } from './LineupSuggestionHeader';

/** Shows a message if the suggestion has no cards for some positions. */
const useMissingCardsToast = () => {
  const dispatch = useAppDispatch();
  const showSnackbar = useBottomSnackbar();
  const text = useAppSelector(selectSuggestionToastMessage);
  useEffect(() => {
    if (!text) return;
    showSnackbar({ text, forceDark: true });
    dispatch(resetSuggestionToastMessage());
  }, [dispatch, showSnackbar, text]);
};

/** Modal with a lineup suggested by the server, which can replace the one being edited. */
export const LineupSuggestion = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const hasFailed = useAppSelector(selectLineupSuggestionIsError);
  const isUpdatingSuggestion = useAppSelector(selectLineupSuggestionTakeBackLoading);
  // The dark theme's gray is too light for the white texts below the cards.
  const gray = useThemeColor('commonOnSurfaceContainer', { forceLight: true });
  const gradientColors = [useThemeColor('black'), gray] as const;
  useNavigationBar(gradientColors[0]);
  // Starts loading before the first paint so that an empty lineup doesn't flash on the screen. The cleanup resets the
  // suggestion when the screen is removed.
  useLayoutEffect(() => dispatch(openLineupSuggestion()), [dispatch]);
  useMissingCardsToast();
  return (
    <SwipeableBottomModal backgroundColorRef="black" goBack={() => goBack()}>
      <LinearGradient colors={gradientColors} style={styles.body}>
        <LineupSuggestionHeader />
        {hasFailed ? (
          <View style={styles.failure}>
            <LineupSummaryError refetch={() => void dispatch(fetchLineupSuggestionAction())} />
          </View>
        ) : (
          <>
            <View style={styles.cards}>
              <LineupSuggestionCards />
              <DiscardedPlayersReminder />
            </View>
            <LineupSuggestionFooter />
            {isUpdatingSuggestion && <ThemedView backgroundColorRef="scrimFixed" style={styles.scrim} />}
          </>
        )}
      </LinearGradient>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  // Shrinks in split screen so that the buttons below the cards stay visible.
  body: { flexShrink: 1, height: BOTTOM_SHEET_MAX_HEIGHT - layout.bottomInset, justifyContent: 'space-between' },
  cards: { flexShrink: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  scrim: StyleSheet.absoluteFill,
});
