import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { CardImage } from '@/components/players/CardImage';
import { SmallCaptainIndicator } from '@/components/players/SmallCaptainIndicator';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import type { FootballLineup, FootballLineupCard } from '@/records/results';
import { SMALL_LINEUP_CARD_WIDTH } from '@/theme/lineupResultsSizes';
import { ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import { getRankColorRef } from '@/theme/statColors';
import { getScoreByPosition } from '@/utils/footballStats';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';
import { ShareableLineup } from './ShareableLineup';

const SCORE_HEIGHT = 34;

interface FootballLineupWithoutRewardProps {
  item: FootballLineup;
  managerNickname?: string;
  /** Game stats by player id. */
  stats?: Record<string, FootballPlayerGameStatsRecord>;
}

/** Returns the player's score at the card's position, which may differ from the player's own position. */
const getScoreAtCardPosition = ({ card, player }: FootballLineupCard, stats?: FootballPlayerGameStatsRecord) =>
  card.Position === player.Position ? (stats?.VX5Score ?? 0) : getScoreByPosition(card.Position, stats);

const Card = ({ entry, stats }: { entry: FootballLineupCard; stats?: FootballPlayerGameStatsRecord }) => {
  const push = useNavigationPush();
  const { card, player, lineup_player } = entry;
  return (
    <ThemedTouchableOpacity
      role="button"
      activeOpacity={ACTIVE_OPACITIES.absent}
      backgroundColorRef="transparent"
      onPress={() => push('Card', { cardId: card.TokenId ?? '' })}
      style={styles.card}
    >
      <CardImage uri={card.PictureUrl} width={SMALL_LINEUP_CARD_WIDTH} label={player.DisplayName} />
      <View style={styles.actions}>
        <AllDecisiveActions largeSpacing stats={stats} position={player.Position} />
      </View>
      <View style={styles.score}>
        <GameScore
          score={getScoreAtCardPosition(entry, stats)}
          power={Number.parseFloat(lineup_player?.Power ?? '1')}
        />
      </View>
      {lineup_player?.IsCaptain && <SmallCaptainIndicator />}
    </ThemedTouchableOpacity>
  );
};

export const FootballLineupWithoutReward = ({ item, managerNickname, stats }: FootballLineupWithoutRewardProps) => {
  const translate = useTranslate();
  const { lineup, competition, players } = item;
  const lineupCards = sortLineupPlayers([...(players?.rare_players ?? []), ...(players?.common_players ?? [])]);
  if (!lineupCards.length) return <Label>{translate('gwCenter.lineups.noPlayers')}</Label>;
  return (
    <ShareableLineup
      lineupId={lineup.LineupId}
      managerNickname={managerNickname}
      pts={Number(lineup.Score ?? 0)}
      rank={lineup.Rank}
      rankColorRef={getRankColorRef(competition, lineup.Rank ?? Infinity)}
      sport={Sports.VexaloFootball}
      tournamentLogo={competition?.LogoUrl}
      tournamentName={competition?.DisplayName}
    >
      {lineupCards.map((lineupCard) => (
        <Card
          key={lineupCard.card.TokenId ?? lineupCard.player.PlayerId}
          entry={lineupCard}
          stats={stats?.[lineupCard.player.PlayerId]}
        />
      ))}
    </ShareableLineup>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACING.xs },
  actions: { alignItems: 'center', bottom: SCORE_HEIGHT + SPACING.xs, left: 0, position: 'absolute', right: 0 },
  score: { height: SCORE_HEIGHT, justifyContent: 'center' },
});
