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
import { getRankColorRef } from '@/theme/figureColors';
import { SMALL_LINEUP_CARD_WIDTH } from '@/theme/lineupResultsSizes';
import { ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import { getScoreByPosition } from '@/utils/footballStats';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';
import { SharedLineup } from './SharedLineup';

const SCORE_HEIGHT = 34;

interface FootballLineupWithoutRewardProps {
  item: FootballLineup;
  managerNickname?: string;
  /** By player id. */
  stats?: Record<string, FootballPlayerGameStatsRecord>;
}

/** A card played at another position than the player's own counts his score there. */
const getScore = ({ card, player }: FootballLineupCard, stats?: FootballPlayerGameStatsRecord) =>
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
        <GameScore score={getScore(entry, stats)} power={Number.parseFloat(lineup_player?.Power ?? '1')} />
      </View>
      {lineup_player?.IsCaptain && <SmallCaptainIndicator />}
    </ThemedTouchableOpacity>
  );
};

export const FootballLineupWithoutReward = ({ item, managerNickname, stats }: FootballLineupWithoutRewardProps) => {
  const translate = useTranslate();
  const { lineup, competition, players } = item;
  const entries = sortLineupPlayers([...(players?.rare_players ?? []), ...(players?.common_players ?? [])]);
  if (!entries.length) return <Label>{translate('gwCenter.lineups.noPlayers')}</Label>;
  return (
    <SharedLineup
      lineupId={lineup.LineupId}
      managerNickname={managerNickname}
      pts={Number(lineup.Score ?? 0)}
      rank={lineup.Rank}
      rankColorRef={getRankColorRef(competition, lineup.Rank ?? Infinity)}
      sport={Sports.VexaloFootball}
      tournamentLogo={competition?.LogoUrl}
      tournamentName={competition?.DisplayName}
    >
      {entries.map((entry) => (
        <Card key={entry.card.TokenId ?? entry.player.PlayerId} entry={entry} stats={stats?.[entry.player.PlayerId]} />
      ))}
    </SharedLineup>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACING.xs },
  actions: { alignItems: 'center', bottom: SCORE_HEIGHT + SPACING.xs, left: 0, position: 'absolute', right: 0 },
  score: { height: SCORE_HEIGHT, justifyContent: 'center' },
});
