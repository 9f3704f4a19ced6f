import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useStore } from 'react-redux';
import { LINEUP_BUILDER_ANIMATION_DURATION as duration } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { LineupStrength } from '@/features/lineupBuilder/drafts/LineupStrength';
import { saveLineupOrShowError } from '@/features/lineupBuilder/openLineup';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Label } from '@/kit/text/Label';
import { selectLineupChange } from '@/store/lineupBuilder/draftSelectors';
import {
  selectAverageRemainingPlayerCost,
  selectCompleteLineupLength,
  selectCurrentCompetitionSuggestionAvailable,
  selectCurrentDivisionMaxScore,
  selectLineupBuilderCompetitionForLineup,
  selectLineupBuilderSelectedCompetitionRules,
  selectLineupBuilderSelectedLineup,
  selectLineupCost,
  selectLineupLength,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { getRarityColorRef } from '@/theme/scarcityColors';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { isFootballLineup } from '@/utils/lineupCards';
import { LineupCappedPercentage, LineupCappedRemainingPoints } from './LineupCapped';
import { SelectedPlayers } from './SelectedPlayers';
import {
  LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING,
  LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT,
  LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_BASKETBALL,
  LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_FOOTBALL,
  LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT,
} from './selectionSizes';

const useCompetitionRules = () => useAppSelector(selectLineupBuilderSelectedCompetitionRules);

const LineupPlayersCount = ({ greyedOut = false }: { greyedOut?: boolean }) => {
  const t = useT();
  const playerCount = useAppSelector(selectLineupLength);
  const maxPlayerCount = useAppSelector(selectCompleteLineupLength);
  return (
    <Label size="small" colorRef={greyedOut ? 'commonOnDimContainerFixed' : 'onSurfaceVariant'}>
      {`${playerCount}/${maxPlayerCount} ${t('lineupBuilder.selection.players')}`}
    </Label>
  );
};

/** The lineup's competition, with the remaining points or the number of players. */
const FirstRowLeft = () => {
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const lineupCost = useAppSelector(selectLineupCost);
  if (!competition) return <View />;
  const { isCapped, cappedLimit = 0 } = competition.rules ?? {};
  const colorRef = getRarityColorRef(competition.rarity);
  // Uses the dark theme's colors, except for its gray, which would be unreadable on a light footer.
  const shouldForceDark = colorRef !== 'commonOnSurfaceContainer';
  return (
    <View style={styles.left}>
      <Label forceDark={shouldForceDark} size="large" colorRef={colorRef} {...singleLine}>
        {competition.shortName}
      </Label>
      {isCapped ? (
        <LineupCappedRemainingPoints lineupCost={lineupCost} cappedLimit={cappedLimit} />
      ) : (
        <LineupPlayersCount />
      )}
    </View>
  );
};

const SuggestButton = () => {
  const t = useT();
  const push = useNavigationPush();
  const playerCount = useAppSelector(selectLineupLength);
  const maxPlayerCount = useAppSelector(selectCompleteLineupLength);
  const isSuggestionAvailable = useAppSelector(selectCurrentCompetitionSuggestionAvailable);
  return (
    <FilledButton
      secondary
      small
      autoWidth
      icon="TipsAndUpdates"
      title={t(`lineupBuilder.selection.${playerCount ? 'complete' : 'suggest'}`)}
      disabled={playerCount === maxPlayerCount || !isSuggestionAvailable}
      onPress={() => push('LineupSuggestion')}
    />
  );
};

/** Opens the lineup summary. Football lineups are saved in the summary, all others before it opens. */
const NextButton = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const isLineupEmpty = useAppSelector(selectLineupLength) === 0;
  const [isSaving, setIsSaving] = useState(false);
  const openSummary = async () => {
    if (!lineup) return;
    if (isFootballLineup(lineup)) return push('LineupSummary', { editMode: false });
    setIsSaving(true);
    const isSaved = await dispatch(saveLineupOrShowError(lineup));
    setIsSaving(false);
    // Don't open the summary if the user has changed the lineup or left the screen in the meantime.
    const hasChanged = !!selectLineupChange(getState(), lineup.id);
    if (isSaved && !hasChanged && navigation.isFocused()) push('LineupSummary', { editMode: false });
  };
  if (!lineup) return null;
  return (
    <FilledButton
      primary
      small
      autoWidth
      title={t('lineupBuilder.selection.next')}
      disabled={isLineupEmpty}
      isLoading={isSaving}
      onPress={() => void openSummary()}
    />
  );
};

/**
 * Number of players and average points left for each empty slot. Replaces the cards of a capped basketball lineup while
 * the footer is collapsed.
 */
const ReducedSelectedPlayers = () => {
  const t = useT();
  const averageRemainingCost = useAppSelector(selectAverageRemainingPlayerCost);
  const isLineupFull = useAppSelector((state) => selectLineupLength(state) === selectCompleteLineupLength(state));
  return (
    <View style={styles.row}>
      <LineupPlayersCount greyedOut />
      <Label size="small" colorRef="commonOnDimContainerFixed">
        {`${t('lineupBuilder.avgByPlayer')} : ${isLineupFull ? '-' : Math.floor(averageRemainingCost)}`}
      </Label>
    </View>
  );
};

const useFooterAnimations = (isFooterReduced: boolean, fullHeight: number, reducedHeight: number) => {
  const height = useSharedValue(fullHeight);
  const opacity = useSharedValue(1);
  const targetHeight = isFooterReduced ? reducedHeight : fullHeight;
  useEffect(() => {
    height.set(withTiming(targetHeight, { duration }));
    opacity.set(withTiming(isFooterReduced ? 0 : 1, { duration }));
  }, [height, isFooterReduced, opacity, targetHeight]);
  return {
    growing: useAnimatedStyle(() => ({ height: height.get() })),
    fading: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
};

/** Footer with the lineup being edited. Covers the end of the candidate list. */
export const LineupSelectionFooter = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const rules = useCompetitionRules();
  const lineupCost = useAppSelector(selectLineupCost);
  const hasLineup = useAppSelector((state) => !!selectLineupBuilderSelectedLineup(state));
  const isFooterReduced = useAppSelector(({ lineupSelection }) => lineupSelection.isHeaderReduced);
  const shouldShowStrength = useAppSelector(
    (state) =>
      sport === Sports.VexaloFootball && selectLineupLength(state) > 0 && !!selectCurrentDivisionMaxScore(state),
  );
  const isCappedBasketball = sport === Sports.VexaloBasketball && !!rules?.isCapped;
  const { growing, fading } = useFooterAnimations(
    isFooterReduced,
    layout.bottomInset +
      LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT +
      (shouldShowStrength ? LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT : 0),
    layout.bottomInset +
      (isCappedBasketball
        ? LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_BASKETBALL
        : LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_FOOTBALL),
  );
  return (
    <Animated.View style={[styles.footer, { backgroundColor: useThemeColor('surfaceContainerHighest') }, growing]}>
      {hasLineup && (
        <>
          <View style={styles.upper}>
            <View style={[styles.row, styles.firstRow]}>
              <FirstRowLeft />
              <View style={styles.buttons}>
                <SuggestButton />
                <NextButton />
              </View>
            </View>
            {rules?.isCapped && <LineupCappedPercentage lineupCost={lineupCost} cappedLimit={rules.cappedLimit ?? 0} />}
            {isFooterReduced && isCappedBasketball && <ReducedSelectedPlayers />}
          </View>
          <Animated.View aria-hidden={isFooterReduced} style={[styles.tiles, fading]}>
            <SelectedPlayers />
            {shouldShowStrength && <LineupStrength />}
          </Animated.View>
        </>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  footer: {
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
  },
  upper: {
    gap: SPACING.s,
    paddingHorizontal: LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING,
    paddingTop: SPACING.m,
  },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  firstRow: { height: 32 },
  left: { flexShrink: 1, paddingRight: SPACING.m },
  buttons: { flexDirection: 'row', gap: SPACING.s },
  tiles: { marginTop: SPACING.s },
});
