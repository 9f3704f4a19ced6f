import { StyleSheet, View } from 'react-native';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { SLOW_DOUBLE_TAP, useTapShield } from '@/kit/TapShield';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { feelImpact, feelSelection } from '@/platform/haptics';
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
  selectSuggestedCardIsPromoted,
  selectSuggestedPlayerById,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { OverlayIcon } from './OverlayIcon';
import { OVERLAY_ICONS_Z_INDEX } from './suggestionSizes';
import { useCardFrontIsMounted } from './useCardFrontIsMounted';

const NewBadge = () => {
  const write = useWrite();
  return (
    <ThemedView backgroundColorRef="vexaloBrand" borderColorRef="white" style={styles.badge}>
      <Label size="small" colorRef="white">
        {write('lineupBuilder.suggestion.new')}
      </Label>
    </ThemedView>
  );
};

interface SuggestedCardOverlayProps {
  cardId: string;
  position: string;
}

/** What can be done with a suggested card: it is kept in the next suggestions, or its player is left out of them. */
export const SuggestedCardOverlay = ({ cardId, position }: SuggestedCardOverlayProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const raiseShield = useTapShield();
  const isFrontMounted = useCardFrontIsMounted();
  const suggested = useAppSelector((state) => selectSuggestedPlayerById(state, cardId));
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const isLocked = useAppSelector((state) => selectCardIsLocked(state, cardId));
  const isLockMode = useAppSelector(selectLockModeEnabled);
  const canLock = useAppSelector(selectCanLockPlayers);
  const isPrevious = useAppSelector(selectSelectedSuggestedLineup) === SuggestedLineup.Previous;
  const isNew = useAppSelector((state) => selectCardIsNewBasketball(state, cardId));
  const otherLineup = useAppSelector((state) => selectBasketballCardOtherLineup(state, cardId));
  const hasOthers = useAppSelector((state) =>
    selectHasNextCombinationForFootballPosition(state, position as LineupBuilderPlayerPositions),
  );
  const isPromoted = useAppSelector((state) => selectSuggestedCardIsPromoted(state, cardId));
  if (!suggested || !isFrontMounted) return null;

  const { player } = suggested;
  const name = player.DisplayName ?? player.MatchName ?? '';
  const toggle = () => dispatch(toggleLock(cardId, position));
  const feelAndToggle = () => {
    (isLocked ? feelSelection : feelImpact)();
    toggle();
  };
  const discard = () => {
    // Somebody else takes his place.
    raiseShield(SLOW_DOUBLE_TAP);
    dispatch(
      isFootball
        ? discardLineupSuggestionFootballPlayer(suggested as SuggestedFootballPlayerRecord)
        : discardLineupSuggestionPlayer(player.PlayerId),
    );
  };

  const lock = write(isLocked ? 'app.unlock' : 'app.lock', { name });
  const getButton = () => {
    if (isPrevious) return isLocked && <OverlayIcon icon="Lock" label={write('app.locked')} />;
    if (isLocked || isLockMode)
      return <OverlayIcon icon={isLocked ? 'Lock' : 'LockOpen'} label={lock} onPress={toggle} />;
    return (
      <OverlayIcon
        icon="PersonOff"
        label={write('app.discard', { name })}
        colorRef={hasOthers ? 'primary' : 'onDisable'}
        disabled={!hasOthers}
        onPress={discard}
      />
    );
  };
  return (
    <ThemedTouchableOpacity
      // Screen readers go on to the buttons; cards are locked by them too.
      accessible={false}
      activeOpacity={1}
      backgroundColorRef="transparent"
      onLongPress={canLock && !isPrevious ? feelAndToggle : undefined}
      style={styles.overlay}
    >
      <View style={[styles.column, isPromoted && styles.belowMark]}>
        {getButton()}
        {otherLineup && (
          <OverlayIcon
            icon="EmergencyHome"
            label={write('lineupBuilder.suggestion.pickedPlayer')}
            colorRef="black"
            width={22}
            shaded={isLocked}
            onPress={() =>
              push('PickedPlayerHelp', { lineupName: otherLineup.competition.display_name, playerName: name })
            }
          />
        )}
      </View>
      <View style={styles.column}>{isNew && <NewBadge />}</View>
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
  belowMark: { paddingTop: SPACING.xxl },
  badge: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderWidth: 1,
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
  },
});
