import { StyleSheet, View } from 'react-native';
import { BasketballLineupCards } from '@/components/lineups/BasketballLineupCards';
import { FootballLineupCards } from '@/components/lineups/full/FootballLineupCards';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import type { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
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
import { LineupCardsRow } from './LineupCardsRow';
import { ManagerName } from './ManagerName';
import { MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT } from './sizes';

interface ManagerTournamentPerformanceCardProps {
  manager: ManagerInTournamentRecord;
  sport: Sports;
}

const isBasketballLineup = (
  enteredLineup: FootballLineup | BasketballTournamentLineup,
): enteredLineup is BasketballTournamentLineup => 'lineupId' in enteredLineup.lineup;

/**
 * Returns a manager's lineup result and cards in the same shape for football and basketball, or `undefined` if the
 * manager hasn't entered a lineup.
 */
const getLineupResult = ({ lineup: enteredLineup, manager }: ManagerInTournamentRecord) => {
  if (!enteredLineup) return undefined;
  if (isBasketballLineup(enteredLineup)) {
    const { lineupId, rank, score } = enteredLineup.lineup;
    return lineupId
      ? { rank, score, cards: <BasketballTournamentLineupCards players={enteredLineup.players} /> }
      : undefined;
  }
  const { LineupId, Rank, Score, PowerLeft } = enteredLineup.lineup;
  const cards = <FootballTournamentLineupCards lineup={enteredLineup} managerNickname={manager?.Nickname} />;
  return LineupId ? { rank: Rank, score: Score, powerLeft: PowerLeft, cards } : undefined;
};

/** Tournament result of a manager from the watchlist. */
export const ManagerTournamentPerformanceCard = ({
  manager: managerResult,
  sport,
}: ManagerTournamentPerformanceCardProps) => {
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const { manager, rank = 0, rewards } = managerResult;
  const lineupResult = getLineupResult(managerResult);
  const cardsWon = getUniqueRewardsArray(rewards);
  if (!manager) return null;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.card}>
      <View style={styles.top}>
        <RankAndAvatar rank={rank} pictureUrl={manager.PictureUrl} slug={manager.Slug} />
        <View style={styles.name}>
          <ManagerName name={manager.Nickname} slug={manager.Slug} sport={sport} />
          {lineupResult && (
            <View style={styles.result}>
              <CardsRewards onSurface rewards={cardsWon} />
              {!!lineupResult.rank && (
                <Label colorRef="onSurfaceVariant">
                  {cardsWon.length > 0 && ' - '}
                  {addOrdinalSuffix(lineupResult.rank)}
                </Label>
              )}
            </View>
          )}
        </View>
        <TournamentPoints hasLineup={!!lineupResult} score={lineupResult?.score} powerLeft={lineupResult?.powerLeft} />
      </View>
      {lineupResult?.cards}
    </ThemedView>
  );
};

type ScoresByPlayerId = Record<string, { playerId: string; score: number }>;

/** A manager's basketball lineup in a tournament, with each card's score. */
const BasketballTournamentLineupCards = ({ players }: { players?: readonly BasketballLineupCardRecord[] }) => {
  const stats = useAppSelector((state) => state.managers.managersTournamentResults?.stats) as
    | ScoresByPlayerId
    | undefined;
  return (
    <LineupCardsRow>
      <BasketballLineupCards noLink players={players} stats={stats} />
    </LineupCardsRow>
  );
};

interface FootballTournamentLineupCardsProps {
  lineup: FootballLineup;
  managerNickname?: string;
}

/** A manager's football lineup in a tournament, with each player's game and score. */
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
    <LineupCardsRow>
      <FootballLineupCards
        small
        playersResults={sortLineupPlayers(cards)}
        managerSlug={lineup.VexaloUserSlug ?? ''}
        managerNickname={managerNickname}
      />
    </LineupCardsRow>
  );
};

interface TournamentPointsProps {
  hasLineup: boolean;
  score?: number | string;
  /** Power of the cards that haven't played yet. Missing in basketball. */
  powerLeft?: number | string;
}

const TournamentPoints = ({ hasLineup, score = 0, powerLeft = 0 }: TournamentPointsProps) => {
  const translate = useTranslate();
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.column}>
      {hasLineup ? (
        <Label size="large">{`${localizeNumber(Number(score), 2)} pts`}</Label>
      ) : (
        <Label colorRef="onSurfaceVariant" style={styles.none}>
          {t('gwCenter.managers.noLineupForTournament')}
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
