import { StyleSheet } from 'react-native';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import { LINEUP_CARDS_SMALL_VERTICAL_MARGIN } from '@/features/lineupBuilder/lineupCardsLayout';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import {
  selectDiscardedPlayers,
  selectDiscardedPlayersIds,
  selectSelectedSuggestedLineup,
} from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { CARD_OVERLAY_Z_INDEX, ELEMENTS_DIAMETER } from './suggestionSizes';

/** Button next to the cards that opens the list of discarded players. */
export const DiscardedPlayersReminder = () => {
  const t = useT();
  const push = useNavigationPush();
  const discardedCount = useAppSelector(selectDiscardedPlayersIds).length;
  const [firstPlayer] = useAppSelector(selectDiscardedPlayers);
  const isPreviousLineupShown = useAppSelector(selectSelectedSuggestedLineup) === SuggestedLineup.Previous;
  if (!discardedCount || isPreviousLineupShown) return null;
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={t('lineupBuilder.suggestion.discardedPlayers', { count: discardedCount })}
      backgroundColorRef="commonOnDimContainerFixed"
      borderColorRef="white"
      onPress={() => push('DiscardedPlayers')}
      style={styles.reminder}
    >
      <ThemedView style={[styles.circle, styles.filled]}>
        <Icon name="GroupOff" />
      </ThemedView>
      <Divider colorRef="commonContainerDimFixed" style={styles.separator} />
      <ThemedView backgroundColorRef="transparent" borderColorRef="white" style={styles.circle}>
        <Image source={firstPlayer?.card.AvatarUrl ?? firstPlayer?.player.Avatar} style={styles.avatar} />
      </ThemedView>
      {discardedCount > 1 && (
        <ThemedView backgroundColorRef="transparent" borderColorRef="white" style={[styles.circle, styles.count]}>
          <Label colorRef="white">{`+${discardedCount - 1}`}</Label>
        </ThemedView>
      )}
    </ThemedTouchableOpacity>
  );
};

const REMINDER_WIDTH = 48;

const styles = StyleSheet.create({
  reminder: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderStyle: 'dashed',
    borderWidth: 1,
    left: SPACING.m,
    paddingVertical: SPACING.m,
    position: 'absolute',
    top: LINEUP_CARDS_SMALL_VERTICAL_MARGIN,
    width: REMINDER_WIDTH,
    zIndex: CARD_OVERLAY_Z_INDEX,
  },
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 2,
    height: ELEMENTS_DIAMETER,
    justifyContent: 'center',
    overflow: 'hidden',
    width: ELEMENTS_DIAMETER,
  },
  filled: { borderWidth: 0 },
  separator: { marginVertical: SPACING.m, width: REMINDER_WIDTH / 2 },
  avatar: { height: '100%', width: '100%' },
  count: { marginTop: SPACING.m },
});
