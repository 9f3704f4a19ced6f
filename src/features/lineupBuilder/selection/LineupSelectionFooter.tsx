import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useStore } from 'react-redux';
import { LINEUP_BUILDER_ANIMATION_DURATION as duration } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { LineupStrength } from '@/features/lineupBuilder/drafts/LineupStrength';
import { saveOrTell } from '@/features/lineupBuilder/openLineup';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Label } from '@/kit/text/Label';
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

const useRules = () => useAppSelector(selectLineupBuilderSelectedCompetitionRules);

const LineupPlayersCount = ({ greyedOut = false }: { greyedOut?: boolean }) => {
  const write = useWrite();
  const count = useAppSelector(selectLineupLength);
  const length = useAppSelector(selectCompleteLineupLength);
  return (
    <Label size="small" colorRef={greyedOut ? 'commonOnDimContainerFixed' : 'onSurfaceVariant'}>
      {`${count}/${length} ${write('lineupBuilder.selection.players')}`}
    </Label>
  );
};

/** What the lineup is for, and how much of it is left. */
const FirstRowLeft = () => {
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const cost = useAppSelector(selectLineupCost);
  if (!competition) return <View />;
  const { isCapped, cappedLimit = 0 } = competition.rules ?? {};
  const colorRef = getRarityColorRef(competition.rarity);
  // The grey of the dark theme could not be read on a light footer.
  const isBright = colorRef !== 'commonOnSurfaceContainer';
  return (
    <View style={styles.left}>
      <Label forceDark={isBright} size="large" colorRef={colorRef} {...singleLine}>
        {competition.shortName}
      </Label>
      {isCapped ? <LineupCappedRemainingPoints lineupCost={cost} cappedLimit={cappedLimit} /> : <LineupPlayersCount />}
    </View>
  );
};

const SuggestButton = () => {
  const write = useWrite();
  const push = useNavigationPush();
  const count = useAppSelector(selectLineupLength);
  const length = useAppSelector(selectCompleteLineupLength);
  const isAvailable = useAppSelector(selectCurrentCompetitionSuggestionAvailable);
  return (
    <FilledButton
      secondary
      small
      autoWidth
      icon="TipsAndUpdates"
      title={write(`lineupBuilder.selection.${count ? 'complete' : 'suggest'}`)}
      disabled={count === length || !isAvailable}
      onPress={() => push('LineupSuggestion')}
    />
  );
};

/** Leads to the summary. There football lineups are saved, the others here. */
const NextButton = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  const isEmpty = useAppSelector(selectLineupLength) === 0;
  const [isSaving, setIsSaving] = useState(false);
  const goOn = async () => {
    if (!lineup) return;
    if (isFootballLineup(lineup)) return push('LineupSummary', { editMode: false });
    setIsSaving(true);
    const isSaved = await dispatch(saveOrTell(lineup));
    setIsSaving(false);
    // Unless he has left meanwhile, be it for the cards of another lineup, or goes on picking.
    const hasChanged = !!getState().lineups.edits[lineup.id];
    if (isSaved && !hasChanged && navigation.isFocused()) push('LineupSummary', { editMode: false });
  };
  if (!lineup) return null;
  return (
    <FilledButton
      primary
      small
      autoWidth
      title={write('lineupBuilder.selection.next')}
      disabled={isEmpty}
      isLoading={isSaving}
      onPress={() => void goOn()}
    />
  );
};

/** What is left of a capped basketball lineup, while its cards are out of sight. */
const ReducedSelectedPlayers = () => {
  const write = useWrite();
  const average = useAppSelector(selectAverageRemainingPlayerCost);
  const isFull = useAppSelector((state) => selectLineupLength(state) === selectCompleteLineupLength(state));
  return (
    <View style={styles.row}>
      <LineupPlayersCount greyedOut />
      <Label size="small" colorRef="commonOnDimContainerFixed">
        {`${write('lineupBuilder.avgByPlayer')} : ${isFull ? '-' : Math.floor(average)}`}
      </Label>
    </View>
  );
};

const useFooterAnimations = (isReduced: boolean, fullHeight: number, reducedHeight: number) => {
  const height = useSharedValue(fullHeight);
  const opacity = useSharedValue(1);
  const target = isReduced ? reducedHeight : fullHeight;
  useEffect(() => {
    height.set(withTiming(target, { duration }));
    opacity.set(withTiming(isReduced ? 0 : 1, { duration }));
  }, [height, isReduced, opacity, target]);
  return {
    growing: useAnimatedStyle(() => ({ height: height.get() })),
    fading: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
};

/** The lineup that is being filled, over the end of the candidates' list. */
export const LineupSelectionFooter = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const rules = useRules();
  const cost = useAppSelector(selectLineupCost);
  const hasLineup = useAppSelector((state) => !!selectLineupBuilderSelectedLineup(state));
  const isReduced = useAppSelector(({ lineupSelection }) => lineupSelection.isHeaderReduced);
  const hasStrength = useAppSelector(
    (state) =>
      sport === Sports.VexaloFootball && selectLineupLength(state) > 0 && !!selectCurrentDivisionMaxScore(state),
  );
  const isCappedBasketball = sport === Sports.VexaloBasketball && !!rules?.isCapped;
  const { growing, fading } = useFooterAnimations(
    isReduced,
    layout.bottomInset +
      LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT +
      (hasStrength ? LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT : 0),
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
            {rules?.isCapped && <LineupCappedPercentage lineupCost={cost} cappedLimit={rules.cappedLimit ?? 0} />}
            {isReduced && isCappedBasketball && <ReducedSelectedPlayers />}
          </View>
          <Animated.View aria-hidden={isReduced} style={[styles.tiles, fading]}>
            <SelectedPlayers />
            {hasStrength && <LineupStrength />}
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
