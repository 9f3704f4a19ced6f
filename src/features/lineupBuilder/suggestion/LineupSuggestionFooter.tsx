import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { SuggestedLineup, SuggestionActions } from '@/constants/lineupSuggestion';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { SLOW_DOUBLE_TAP, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  selectCompleteLineupLength,
  selectLineupBuilderCompetitionForLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import {
  setLineupSuggestionLockModeEnabled,
  setSelectedSuggestedLineup,
} from '@/store/lineupSuggestion/lineupSuggestionSlice';
import { continueWithSuggestedLineup, revertPreviousLineup } from '@/store/lineupSuggestion/operations';
import {
  selectCanLockPlayers,
  selectLastActionOnSuggestion,
  selectLineupSuggestionDisplayLoading,
  selectLineupSuggestionIsLoading,
  selectLockedPlayersLength,
  selectLockModeEnabled,
  selectPreviousLineupIsSelected,
  selectSuggestedLineupRemainingBudget,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { ICON_BUTTON_LENGTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { ProjectedScore } from './ProjectedScore';
import { LINEUP_SUGGESTION_FOOTER_HEIGHT } from './suggestionSizes';

const LockedPlayers = () => {
  const write = useWrite();
  const count = useAppSelector(selectLockedPlayersLength);
  const length = useAppSelector(selectCompleteLineupLength);
  return (
    <Label forceDark colorRef="onSurfaceVariant">
      {write('lineupBuilder.suggestion.lockedPlayers')}
      <Label forceDark colorRef="onSurface">{` ${count}/${length}`}</Label>
    </Label>
  );
};

/** What the lineup is for and may score; while cards are being locked, how many are. */
const FirstLine = () => {
  const write = useWrite();
  const sport = useAppSelector(selectLineupBuilderSport);
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const isLockMode = useAppSelector(selectLockModeEnabled);
  const withScore = sport === Sports.VexaloBaseball || (sport === Sports.VexaloBasketball && !isLockMode);
  return (
    <View style={[styles.line, !withScore && !isLockMode && styles.centred]}>
      <Body forceDark colorRef="onSurface" {...singleLineCropped} style={styles.title}>
        {isLockMode ? write('lineupBuilder.suggestion.lockPlayers') : competition?.shortName}
      </Body>
      {withScore ? <ProjectedScore /> : isLockMode && <LockedPlayers />}
    </View>
  );
};

const SecondLine = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isLockMode = useAppSelector(selectLockModeEnabled);
  const canLock = useAppSelector(selectCanLockPlayers);
  const isChanging = useAppSelector(selectLineupSuggestionIsLoading);
  const budget = useAppSelector(selectSuggestedLineupRemainingBudget);
  if (isLockMode) {
    return (
      <FilledButton
        secondary
        title={write('buttons.done')}
        onPress={() => dispatch(setLineupSuggestionLockModeEnabled(false))}
      />
    );
  }
  const goOn = () => {
    dispatch(continueWithSuggestedLineup());
    goBack();
  };
  return (
    <View style={styles.buttons}>
      {canLock && (
        <IconButton
          filled
          secondary
          icon="LockPerson"
          label={write('app.lockPlayers')}
          onPress={() => dispatch(setLineupSuggestionLockModeEnabled(true))}
        />
      )}
      <View style={styles.button}>
        <FilledButton
          primary
          title={write('lineupBuilder.suggestion.continue')}
          // Until the next suggestion is there, this one still holds whom the manager has left out.
          disabled={isChanging}
          onPress={goOn}
        />
      </View>
      {canLock && <Cost cost={budget} />}
    </View>
  );
};

/** While the suggestion before is shown: whether it is to be the current one again. */
const RevertLineupFooter = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isBasketball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBasketball;
  const isAsked = useAppSelector(selectLastActionOnSuggestion) === SuggestionActions.UpdateSettings;
  return (
    <>
      <View style={styles.line}>
        <Body colorRef="white" {...singleLine} style={styles.title}>
          {write('lineupBuilder.suggestion.revertLineup')}
        </Body>
        {isBasketball && <ProjectedScore />}
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <FilledButton
            secondary
            title={write('buttons.cancel')}
            onPress={() => dispatch(setSelectedSuggestedLineup(SuggestedLineup.Current))}
          />
        </View>
        <View style={styles.button}>
          <FilledButton
            primary
            title={write('buttons.revert')}
            onPress={() => (isAsked ? push('RevertSettingsAndLineup') : dispatch(revertPreviousLineup()))}
          />
        </View>
      </View>
    </>
  );
};

const Footer = ({ children }: { children: ReactNode }) => (
  <ThemedView backgroundColorRef="black" style={styles.footer}>
    {children}
  </ThemedView>
);

export const LineupSuggestionFooter = () => {
  const isWaiting = useAppSelector(selectLineupSuggestionDisplayLoading);
  const isPrevious = useAppSelector(selectPreviousLineupIsSelected);
  const isLockMode = useAppSelector(selectLockModeEnabled);
  // The button that takes the suggestion over comes in place of those that lead back to it.
  const raiseShield = useTapShield();
  useLayoutEffect(() => {
    if (!isPrevious && !isLockMode) raiseShield(SLOW_DOUBLE_TAP);
  }, [isLockMode, isPrevious, raiseShield]);
  if (isWaiting) {
    return (
      <Footer>
        <View style={[styles.line, styles.centred]}>
          <SkeletonBox onInverse shape={[styles.skeleton, styles.short]} />
        </View>
        <SkeletonBox onInverse shape={styles.skeleton} />
      </Footer>
    );
  }
  return (
    <Footer>
      {isPrevious ? (
        <RevertLineupFooter />
      ) : (
        <>
          <FirstLine />
          <SecondLine />
        </>
      )}
    </Footer>
  );
};

const styles = StyleSheet.create({
  footer: {
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    height: LINEUP_SUGGESTION_FOOTER_HEIGHT,
    justifyContent: 'space-between',
    paddingBottom: SPACING.s,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    flex: 1,
    gap: SPACING.s,
    justifyContent: 'space-between',
  },
  centred: { justifyContent: 'center' },
  title: { flexShrink: 1 },
  buttons: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  button: { flex: 1 },
  skeleton: { borderRadius: BORDER_RADIUS.halfCircle, height: ICON_BUTTON_LENGTH, opacity: 0.1, width: '100%' },
  short: { height: 20, width: '50%' },
});
