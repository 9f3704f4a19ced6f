import { StyleSheet, View } from 'react-native';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { SLOW_DOUBLE_TAP_MS, useTapShield } from '@/kit/TapShield';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { triggerImpactHaptic, triggerSelectionHaptic } from '@/platform/haptics';
import type { SuggestedFootballPlayerRecord } from '@/records/lineupSuggestion';
import { selectIsLineupBuilderFootball } from '@/store/lineupBuilder/selectors';
import {
  discardLineupSuggestionFootballPlayer,
  discardLineupSuggestionPlayer,
  toggleLock,
} from '@/store/lineupSuggestion/operations';
import {
  selectBasketballCardOtherLineup,
  selectCanLockPlayers,
  selectCardIsLocked,
  selectCardIsNewBasketball,
  selectHasNextCombinationForFootballPosition,
  selectLockModeEnabled,
  selectSelectedSuggestedLineup,
  selectSuggestedCardIsCaptainOrMvp,
  selectSuggestedPlayerByCardId,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { OverlayIcon } from './OverlayIcon';
import { OVERLAY_ICONS_Z_INDEX } from './suggestionSizes';
import { useCardFrontIsMounted } from './useCardFrontIsMounted';

const NewBadge = () => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="vexaloBrand" borderColorRef="white" style={styles.badge}>
      <Label size="small" colorRef="white">
        {t('lineupBuilder.suggestion.new')}
      </Label>
    </ThemedView>
  );
};

interface SuggestedCardOverlayProps {
  cardId: string;
  position: string;
}

/** Buttons on a suggested card that lock it for the next suggestions or discard its player. */
export const SuggestedCardOverlay = ({ cardId, position }: SuggestedCardOverlayProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const blockNextTap = useTapShield();
  const isOverlayShown = useCardFrontIsMounted();
  const suggestedPlayer = useAppSelector((state) => selectSuggestedPlayerByCardId(state, cardId));
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const isLocked = useAppSelector((state) => selectCardIsLocked(state, cardId));
  const isLockMode = useAppSelector(selectLockModeEnabled);
  const canLockPlayers = useAppSelector(selectCanLockPlayers);
  const isPreviousLineupShown = useAppSelector(selectSelectedSuggestedLineup) === SuggestedLineup.Previous;
  const isNewCard = useAppSelector((state) => selectCardIsNewBasketball(state, cardId));
  const otherLineup = useAppSelector((state) => selectBasketballCardOtherLineup(state, cardId));
  const hasAlternatives = useAppSelector((state) =>
    selectHasNextCombinationForFootballPosition(state, position as LineupBuilderPlayerPositions),
  );
  const isPromoted = useAppSelector((state) => selectSuggestedCardIsCaptainOrMvp(state, cardId));
  if (!suggestedPlayer || !isOverlayShown) return null;

  const { player } = suggestedPlayer;
  const displayName = player.DisplayName ?? player.MatchName ?? '';
  const toggleCardLock = () => dispatch(toggleLock(cardId, position));
  const toggleCardLockWithHaptics = () => {
    (isLocked ? triggerSelectionHaptic : triggerImpactHaptic)();
    toggleCardLock();
  };
  const discardPlayer = () => {
    // Prevents a double tap from also discarding the next player in this slot.
    blockNextTap(SLOW_DOUBLE_TAP_MS);
    dispatch(
      isFootball
        ? discardLineupSuggestionFootballPlayer(suggestedPlayer as SuggestedFootballPlayerRecord)
        : discardLineupSuggestionPlayer(player.PlayerId),
    );
  };

  const lockLabel = t(isLocked ? 'app.unlock' : 'app.lock', { name: displayName });
  const renderLockOrDiscardButton = () => {
    if (isPreviousLineupShown) return isLocked && <OverlayIcon icon="Lock" label={t('app.locked')} />;
    if (isLocked || isLockMode)
      return <OverlayIcon icon={isLocked ? 'Lock' : 'LockOpen'} label={lockLabel} onPress={toggleCardLock} />;
    return (
      <OverlayIcon
        icon="PersonOff"
        label={t('app.discard', { name: displayName })}
        colorRef={hasAlternatives ? 'primary' : 'onDisable'}
        disabled={!hasAlternatives}
        onPress={discardPlayer}
      />
    );
  };
  return (
    <ThemedTouchableOpacity
      // Lets screen readers reach the buttons inside. The long press isn't needed, because lock mode has a button for
      // locking the card.
      accessible={false}
      activeOpacity={1}
      backgroundColorRef="transparent"
      onLongPress={canLockPlayers && !isPreviousLineupShown ? toggleCardLockWithHaptics : undefined}
      style={styles.overlay}
    >
      <View style={[styles.column, isPromoted && styles.belowBadge]}>
        {renderLockOrDiscardButton()}
        {otherLineup && (
          <OverlayIcon
            icon="EmergencyHome"
            label={t('lineupBuilder.suggestion.pickedPlayer')}
            closed={['top']}
            width={22}
            shaded={isLocked}
            onPress={() =>
              push('PickedPlayerHelp', { lineupName: otherLineup.competition.display_name, playerName: displayName })
            }
          />
        )}
      </View>
      <View style={styles.column}>{isNewCard && <NewBadge />}</View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.xs,
    zIndex: OVERLAY_ICONS_Z_INDEX,
  },
  column: { gap: SPACING.xs, paddingTop: SPACING.m },
  belowBadge: { paddingTop: SPACING.xxl },
  badge: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderWidth: 1,
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
  },
});
