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

/** Tells once which positions stay empty. */
const useToast = () => {
  const dispatch = useAppDispatch();
  const showSnackbar = useBottomSnackbar();
  const text = useAppSelector(selectSuggestionToastMessage);
  useEffect(() => {
    if (!text) return;
    showSnackbar({ text, forceDark: true });
    dispatch(resetSuggestionToastMessage());
  }, [dispatch, showSnackbar, text]);
};

/** The lineup that the server suggests in place of the one that the manager is building. */
export const LineupSuggestion = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const hasFailed = useAppSelector(selectLineupSuggestionIsError);
  const isChanging = useAppSelector(selectLineupSuggestionTakeBackLoading);
  const ground = [useThemeColor('black'), useThemeColor('commonOnSurfaceContainer')] as const;
  useNavigationBar(ground[0]);
  // Before anything is painted, since an empty lineup would flash; and until the screen has slid away.
  useLayoutEffect(() => dispatch(openLineupSuggestion()), [dispatch]);
  useToast();
  return (
    <SwipeableBottomModal backgroundColorRef="black" goBack={() => goBack()}>
      <LinearGradient colors={ground} style={styles.body}>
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
            {isChanging && <ThemedView backgroundColorRef="scrimFixed" style={styles.scrim} />}
          </>
        )}
      </LinearGradient>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  // On a divided screen the buttons below the cards stay in sight.
  body: { flexShrink: 1, height: BOTTOM_SHEET_MAX_HEIGHT - layout.bottomInset, justifyContent: 'space-between' },
  cards: { flexShrink: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  scrim: StyleSheet.absoluteFill,
});
