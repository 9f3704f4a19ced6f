import { StyleSheet, View } from 'react-native';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import type { Sports } from '@/constants/sports';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballTournamentLineup, FootballLineup, ManagerInTournamentRecord } from '@/records/results';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { getUniqueRewardsArray } from '@/utils/cardRewards';
import { BasketballTournamentLineupCards } from './BasketballTournamentLineupCards';
import { FootballTournamentLineupCards } from './FootballTournamentLineupCards';
import { ManagerName } from './ManagerName';
import { MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT } from './sizes';
import { TournamentPoints } from './TournamentPoints';

interface ManagerTournamentPerformanceCardProps {
  manager: ManagerInTournamentRecord;
  sport: Sports;
}

const isOfBasketball = (entered: FootballLineup | BasketballTournamentLineup): entered is BasketballTournamentLineup =>
  'lineupId' in entered.lineup;

/** One shape for the lineups of both sports; none where the manager has not taken part. */
const getFigures = ({ lineup: entered }: ManagerInTournamentRecord) => {
  if (!entered) return undefined;
  if (isOfBasketball(entered)) {
    const { lineupId, rank, score } = entered.lineup;
    return lineupId ? { rank, score, cards: <BasketballTournamentLineupCards players={entered.players} /> } : undefined;
  }
  const { LineupId, Rank, Score, PowerLeft } = entered.lineup;
  return LineupId
    ? { rank: Rank, score: Score, powerLeft: PowerLeft, cards: <FootballTournamentLineupCards lineup={entered} /> }
    : undefined;
};

/** How a manager of the watchlist does in one tournament. */
export const ManagerTournamentPerformanceCard = ({ manager: entry, sport }: ManagerTournamentPerformanceCardProps) => {
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const { manager, rank = 0, rewards } = entry;
  const figures = getFigures(entry);
  const cardsWon = getUniqueRewardsArray(rewards);
  if (!manager) return null;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.card}>
      <View style={styles.top}>
        <RankAndAvatar rank={rank} pictureUrl={manager.PictureUrl} slug={manager.Slug} nickname={manager.Nickname} />
        <View style={styles.name}>
          <ManagerName name={manager.Nickname} slug={manager.Slug} sport={sport} />
          {figures && (
            <View style={styles.result}>
              <CardsRewards onSurface rewards={cardsWon} />
              {!!figures.rank && (
                <Label colorRef="onSurfaceVariant">
                  {cardsWon.length > 0 && ' - '}
                  {withOrdinalSuffix(figures.rank)}
                </Label>
              )}
            </View>
          )}
        </View>
        <TournamentPoints hasLineup={!!figures} score={figures?.score} powerLeft={figures?.powerLeft} />
      </View>
      {figures?.cards}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.small, paddingHorizontal: SPACING.m },
  top: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT,
  },
  name: { alignItems: 'flex-start', flex: 1 },
  result: { alignItems: 'center', flexDirection: 'row' },
});
