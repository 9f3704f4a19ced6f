import { StyleSheet, View } from 'react-native';
import { BasketballLineupWithoutRewardCards } from '@/components/lineups/BasketballLineupWithoutRewardCards';
import { FootballLineupCards } from '@/components/lineups/full/FootballLineupCards';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import type { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type {
  BasketballTournamentLineup,
  FootballLineup,
  ManagerInTournamentRecord,
  BasketballLineupCardRecord,
} from '@/records/results';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getUniqueRewardsArray } from '@/utils/cardRewards';
import { findGameOfCard } from '@/utils/gamesOfLineups';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';
import { LineupCardsLine } from './LineupCardsLine';
import { ManagerName } from './ManagerName';
import { MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT } from './sizes';

interface ManagerTournamentPerformanceCardProps {
  manager: ManagerInTournamentRecord;
  sport: Sports;
}

const isOfBasketball = (entered: FootballLineup | BasketballTournamentLineup): entered is BasketballTournamentLineup =>
  'lineupId' in entered.lineup;

/** One shape for the lineups of both sports; none where the manager has not taken part. */
const getFigures = ({ lineup: entered, manager }: ManagerInTournamentRecord) => {
  if (!entered) return undefined;
  if (isOfBasketball(entered)) {
    const { lineupId, rank, score } = entered.lineup;
    return lineupId ? { rank, score, cards: <BasketballTournamentLineupCards players={entered.players} /> } : undefined;
  }
  const { LineupId, Rank, Score, PowerLeft } = entered.lineup;
  const cards = <FootballTournamentLineupCards lineup={entered} managerNickname={manager?.Nickname} />;
  return LineupId ? { rank: Rank, score: Score, powerLeft: PowerLeft, cards } : undefined;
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
        <RankAndAvatar rank={rank} pictureUrl={manager.PictureUrl} slug={manager.Slug} />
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

type Scores = Record<string, { playerId: string; score: number }>;

/** The lineup of a manager in a tournament, with what each card has scored. */
const BasketballTournamentLineupCards = ({ players }: { players?: readonly BasketballLineupCardRecord[] }) => {
  const stats = useAppSelector((state) => state.managers.managersTournamentResults?.stats) as Scores | undefined;
  return (
    <LineupCardsLine>
      <BasketballLineupWithoutRewardCards noLink players={players} stats={stats} />
    </LineupCardsLine>
  );
};

interface FootballTournamentLineupCardsProps {
  lineup: FootballLineup;
  managerNickname?: string;
}

/** The lineup of a manager in a tournament, with the game of each player's team. */
const FootballTournamentLineupCards = ({
  lineup: { lineup, players },
  managerNickname,
}: FootballTournamentLineupCardsProps) => {
  const games = useAppSelector((state) => state.managers.managersTournamentResults?.games) ?? {};
  const cards = [...(players?.rare_players ?? []), ...(players?.common_players ?? [])].map((card) => {
    const { NationalTeam = '', TeamId = '' } = card.player;
    return { ...card, game: (findGameOfCard(card, games) ?? games[NationalTeam] ?? games[TeamId])?.game ?? card.game };
  });
  return (
    <LineupCardsLine>
      <FootballLineupCards
        small
        playersResults={sortLineupPlayers(cards)}
        managerSlug={lineup.VexaloUserSlug ?? ''}
        managerNickname={managerNickname}
      />
    </LineupCardsLine>
  );
};

interface TournamentPointsProps {
  hasLineup: boolean;
  // Either may come as text.
  score?: number | string;
  /** Of the cards that have still to play; absent in basketball. */
  powerLeft?: number | string;
}

const TournamentPoints = ({ hasLineup, score = 0, powerLeft = 0 }: TournamentPointsProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.column}>
      {hasLineup ? (
        <Label size="large">{`${localizeNumber(Number(score), 2)} pts`}</Label>
      ) : (
        <Label colorRef="onSurfaceVariant" style={styles.none}>
          {write('gwCenter.managers.noLineupForTournament')}
        </Label>
      )}
      {hasLineup && Number(powerLeft) > 0 && (
        <Label colorRef="onSurfaceVariant">
          {`${localizeNumber(Number(powerLeft), 2, 2)}x ${translate('gwCenter.lineups.left')}`}
        </Label>
      )}
    </View>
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
  column: { alignItems: 'flex-end' },
  none: { textAlign: 'right' },
});
