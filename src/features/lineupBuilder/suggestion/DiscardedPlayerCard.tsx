import { StyleSheet, View } from 'react-native';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { BasketballClassicStats } from '@/features/lineupBuilder/players/BasketballClassicStats';
import { BasketballSecondaryClassicStats } from '@/features/lineupBuilder/players/BasketballSecondaryClassicStats';
import { FootballClassicStats } from '@/features/lineupBuilder/players/FootballClassicStats';
import { FootballSecondaryClassicStats } from '@/features/lineupBuilder/players/FootballSecondaryClassicStats';
import { LineupSelectionPlayer } from '@/features/lineupBuilder/players/LineupSelectionPlayer';
import { getLineupSelectionItemHeight } from '@/features/lineupBuilder/selection/selectionSizes';
import { useT } from '@/hooks/useT';
import { TextButton } from '@/kit/buttons/TextButton';
import { useTapShield } from '@/kit/TapShield';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballCandidateRecord, FootballCandidateRecord } from '@/records/lineupBuilder';
import { takeBackDiscardedPlayer } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { getCardIsInSeason } from '@/utils/cards';
import { isFootballCandidate } from '@/utils/lineupCosts';
import { getMatchName } from '@/utils/playerNames';
import { getDiscardedFootballPlayerId } from '@/utils/suggestedLineups';

interface DiscardedPlayerCardProps {
  item: FootballCandidateRecord | BasketballCandidateRecord;
  onTakeBack?: () => void;
}

/** A player excluded from suggestions, with a button to include them again. */
export const DiscardedPlayerCard = ({ item, onTakeBack }: DiscardedPlayerCardProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const blockNextTap = useTapShield();
  const isFootball = isFootballCandidate(item);
  const { card, player } = item;
  const availabilityStatus = isFootball ? item.availability_status : item.playerStatus;
  const takeBack = () => {
    // Prevents a double tap from also taking back the next player, who moves up.
    blockNextTap();
    dispatch(takeBackDiscardedPlayer(isFootball ? getDiscardedFootballPlayerId(item) : player.PlayerId));
    onTakeBack?.();
  };
  return (
    <ThemedView style={[rowStyles.container, styles.card]}>
      <View style={rowStyles.firstRow}>
        <LineupSelectionPlayer
          name={getMatchName(player)}
          playerAvatarUrl={player.Avatar}
          availabilityStatus={getAvailabilityFromStatus(availabilityStatus)}
          clubPictureUrl={isFootball ? item.player_team.PictureUrl : item.team.AlternateLogo}
          highlightSeason={getCardIsInSeason(card)}
          mainPosition={(isFootball ? card.Position : player.Position) ?? ''}
          power={isFootball || card.Power === undefined ? undefined : String(card.Power)}
          scarcity={card.Scarcity}
          season={Number(card.Season)}
        />
        {isFootball ? (
          <FootballClassicStats getPickScoreFromCard item={item} />
        ) : (
          <BasketballClassicStats item={item} />
        )}
      </View>
      <Divider />
      <View style={rowStyles.thirdRow}>
        <View style={styles.secondary}>
          {isFootball ? (
            <FootballSecondaryClassicStats noGameOdds item={item} />
          ) : (
            <BasketballSecondaryClassicStats item={item} />
          )}
        </View>
        <TextButton
          primary
          small
          autoWidth
          iconAtEnd
          icon="PersonAdd"
          title={t('lineupBuilder.suggestion.takeBack')}
          onPress={takeBack}
        />
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { alignSelf: 'center', height: getLineupSelectionItemHeight(false, false), width: WIDTH_WITH_PADDING },
  secondary: { alignItems: 'flex-start', flex: 1, paddingRight: SPACING.s },
});
