import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { SuggestedLineup, SuggestionActions } from '@/constants/lineupSuggestion';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { SLOW_DOUBLE_TAP_MS, useTapShield } from '@/kit/TapShield';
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
  const t = useT();
  const lockedPlayerCount = useAppSelector(selectLockedPlayersLength);
  const playerCount = useAppSelector(selectCompleteLineupLength);
  return (
    <Label forceDark colorRef="onSurfaceVariant">
      {t('lineupBuilder.suggestion.lockedPlayers')}
      <Label forceDark colorRef="onSurface">{` ${lockedPlayerCount}/${playerCount}`}</Label>
    </Label>
  );
};

/**
 * Shows the competition and, except in football, the projected score. In lock mode, shows the number of locked players
 * instead.
 */
const FirstLine = () => {
  const t = useT();
  const sport = useAppSelector(selectLineupBuilderSport);
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const isLockMode = useAppSelector(selectLockModeEnabled);
  const hasProjectedScore = sport === Sports.VexaloBaseball || (sport === Sports.VexaloBasketball && !isLockMode);
  return (
    <View style={[styles.line, !hasProjectedScore && !isLockMode && styles.centred]}>
      <Body forceDark colorRef="onSurface" {...singleLineCropped} style={styles.title}>
        {isLockMode ? t('lineupBuilder.suggestion.lockPlayers') : competition?.shortName}
      </Body>
      {hasProjectedScore ? <ProjectedScore /> : isLockMode && <LockedPlayers />}
    </View>
  );
};

const SecondLine = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isLockMode = useAppSelector(selectLockModeEnabled);
  const canLockPlayers = useAppSelector(selectCanLockPlayers);
  const isFetchingSuggestion = useAppSelector(selectLineupSuggestionIsLoading);
  const remainingBudget = useAppSelector(selectSuggestedLineupRemainingBudget);
  if (isLockMode) {
    return (
      <FilledButton
        secondary
        title={t('buttons.done')}
        onPress={() => dispatch(setLineupSuggestionLockModeEnabled(false))}
      />
    );
  }
  const acceptSuggestion = () => {
    dispatch(continueWithSuggestedLineup());
    goBack();
  };
  return (
    <View style={styles.buttons}>
      {canLockPlayers && (
        <IconButton
          filled
          secondary
          icon="LockPerson"
          label={t('app.lockPlayers')}
          onPress={() => dispatch(setLineupSuggestionLockModeEnabled(true))}
        />
      )}
      <View style={styles.button}>
        <FilledButton
          primary
          title={t('lineupBuilder.suggestion.continue')}
          // Until the next suggestion arrives, this one may still contain discarded players.
          disabled={isFetchingSuggestion}
          onPress={acceptSuggestion}
        />
      </View>
      {canLockPlayers && <Cost cost={remainingBudget} />}
    </View>
  );
};

/** Footer for the previous suggestion, with a button to restore it. */
const RevertLineupFooter = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isBasketball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBasketball;
  const needsConfirmation = useAppSelector(selectLastActionOnSuggestion) === SuggestionActions.UpdateSettings;
  return (
    <>
      <View style={styles.line}>
        <Body colorRef="white" {...singleLine} style={styles.title}>
          {t('lineupBuilder.suggestion.revertLineup')}
        </Body>
        {isBasketball && <ProjectedScore />}
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <FilledButton
            secondary
            title={t('buttons.cancel')}
            onPress={() => dispatch(setSelectedSuggestedLineup(SuggestedLineup.Current))}
          />
        </View>
        <View style={styles.button}>
          <FilledButton
            primary
            title={t('buttons.revert')}
            onPress={() => (needsConfirmation ? push('RevertSettingsAndLineup') : dispatch(revertPreviousLineup()))}
          />
        </View>
      </View>
    </>
  );
};

const FooterContainer = ({ children }: { children: ReactNode }) => (
  <ThemedView backgroundColorRef="black" style={styles.footer}>
    {children}
  </ThemedView>
);

export const LineupSuggestionFooter = () => {
  const isLoading = useAppSelector(selectLineupSuggestionDisplayLoading);
  const isPreviousLineupShown = useAppSelector(selectPreviousLineupIsSelected);
  const isLockMode = useAppSelector(selectLockModeEnabled);
  // Prevents a double tap from accepting the suggestion, because the button to accept it replaces the button that was
  // tapped.
  const blockNextTap = useTapShield();
  useLayoutEffect(() => {
    if (!isPreviousLineupShown && !isLockMode) blockNextTap(SLOW_DOUBLE_TAP_MS);
  }, [isLockMode, isPreviousLineupShown, blockNextTap]);
  if (isLoading) {
    return (
      <FooterContainer>
        <View style={[styles.line, styles.centred]}>
          <SkeletonBox onInverse shape={[styles.skeleton, styles.short]} />
        </View>
        <SkeletonBox onInverse shape={styles.skeleton} />
      </FooterContainer>
    );
  }
  return (
    <FooterContainer>
      {isPreviousLineupShown ? (
        <RevertLineupFooter />
      ) : (
        <>
          <FirstLine />
          <SecondLine />
        </>
      )}
    </FooterContainer>
  );
};

const styles = StyleSheet.create({
  footer: {
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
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
