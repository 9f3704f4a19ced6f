import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { LineupHeader } from '@/components/lineups/LineupHeader';
import { LineupsWatermark } from '@/components/lineups/LineupsWatermark';
import { Cost } from '@/components/players/Cost';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import { CoinsReward } from '@/components/rewards/CoinsReward';
import { SORTED_FOOTBALL_POSITIONS, type LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { LINEUP_CARD_FOOTER_HEIGHT, LINEUP_CARD_HEIGHT } from '@/features/lineupBuilder/lineupHistorySizes';
import { MoneyReward } from '@/features/lineupBuilder/summary/MoneyReward';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { HistoricalPerformanceEntryRecord } from '@/records/lineupHistory';
import {
  selectLineupBuilderCompetitionForLineup,
  selectLineupCaptainTokenId,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryCandidates } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { AVATAR_DIAMETER } from '@/theme/playerSizes';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRankColorRefSimple } from '@/theme/statColors';
import { getMatchName } from '@/utils/playerNames';

const EmptyAvatar = ({ position }: { position: LineupBuilderPlayerPositions }) => {
  const positionKey = position.toLowerCase() as Lowercase<LineupBuilderPlayerPositions>;
  return (
    <ThemedView backgroundColorRef="surfaceDisable" style={styles.empty}>
      <Label colorRef="inverseSurface">{useTranslate()(`playerPositionsShort.${positionKey}`).toUpperCase()}</Label>
    </ThemedView>
  );
};

interface PlayerResultProps {
  position: LineupBuilderPlayerPositions;
  candidate?: FootballCandidateRecord;
  lineupResults: HistoricalPerformanceEntryRecord['lineup'];
}

/** A player's decisive actions, score and cost in the selected gameweek. */
const PlayerResult = ({ position, candidate, lineupResults }: PlayerResultProps) => {
  const translate = useTranslate();
  const isCaptain = useAppSelector(selectLineupCaptainTokenId) === candidate?.card.TokenId;
  const playerResult = lineupResults[candidate?.card.Slug ?? ''];
  if (!candidate || !playerResult) return <EmptyAvatar position={position} />;
  const { card, player } = candidate;
  const { stats, score, cost = 0 } = playerResult;
  return (
    <View style={styles.player}>
      <View>
        <PlayerAvatar
          cardPicture
          avatar={card.AvatarUrl}
          sport={Sports.VexaloFootball}
          captainBadge={isCaptain}
          name={getMatchName(player)}
        />
        <View style={styles.actions}>
          <AllDecisiveActions stats={stats} position={card.Position} />
        </View>
      </View>
      {stats.GameId ? (
        <>
          <View style={styles.score}>
            <GameScore score={score} sport={Sports.VexaloFootball} />
          </View>
          <Cost small cost={cost} />
        </>
      ) : (
        <Label colorRef="onSurfaceVariant" style={styles.noGame}>
          {translate('lineupBuilder.summary.noGame')}
        </Label>
      )}
    </View>
  );
};

type Rewards = HistoricalPerformanceEntryRecord['ranking']['rewards'];
const hasMoneyReward = ({ money }: Rewards) => !!money && Number(money.primary.price) !== 0;

const AllLineupRewards = ({ rewards }: { rewards: Rewards }) => {
  const t = useT();
  const { cards, coins, money } = rewards;
  return (
    <View style={styles.rewards}>
      {!cards?.length && !hasMoneyReward(rewards) && !coins && (
        <Label colorRef="onSurfaceVariant">{t('gwCenter.lineups.rewards.noReward')}</Label>
      )}
      <CardsRewards largeGap onSurface rewards={cards} />
      <MoneyReward onSurface moneyReward={money} />
      <CoinsReward onSurface reward={coins} />
    </View>
  );
};

export const NoPlayers = () => {
  const t = useT();
  return (
    <ThemedView style={[styles.card, styles.noPlayers]}>
      <SmallEmptyState
        withMarginTop={false}
        icon="trophy"
        text={t('lineupBuilder.summary.noPlayers')}
        subText={t('lineupBuilder.summary.noPlayersExplanation')}
      />
    </ThemedView>
  );
};

/** The rank, player scores and rewards that the lineup would have had in a past gameweek. */
export const LineupPerformance = ({ performance }: { performance: HistoricalPerformanceEntryRecord }) => {
  const competition = useAppSelector(selectLineupBuilderCompetitionForLineup);
  const candidates = useAppSelector(selectLineupSummaryCandidates);
  if (!Object.values(candidates).some((candidate) => !!candidate)) return <NoPlayers />;
  const { lineup, ranking, totalScore } = performance;
  return (
    <ThemedView style={[styles.card, styles.lineup]}>
      <View style={styles.padded}>
        <LineupHeader
          small
          withButtons={false}
          lineupId=""
          sport={Sports.VexaloFootball}
          pts={totalScore}
          rank={ranking.rank}
          rankColorRef={getRankColorRefSimple(hasMoneyReward(ranking.rewards) || !!ranking.rewards.cards)}
          tournamentLogo={competition?.logoUrl}
          tournamentName={competition?.shortName}
        />
      </View>
      <View style={[styles.padded, styles.players]}>
        {SORTED_FOOTBALL_POSITIONS.map((position) => (
          <PlayerResult key={position} position={position} candidate={candidates[position]} lineupResults={lineup} />
        ))}
      </View>
      <ThemedView backgroundColorRef="transparent" borderColorRef="surfaceContainerHigh" style={styles.footer}>
        <AllLineupRewards rewards={ranking.rewards} />
        <LineupsWatermark />
      </ThemedView>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.small, overflow: 'hidden' },
  lineup: { height: LINEUP_CARD_HEIGHT },
  noPlayers: { height: 230, justifyContent: 'center' },
  padded: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  players: { flex: 1, flexDirection: 'row', justifyContent: 'space-around' },
  player: { alignItems: 'center', gap: SPACING.xxs, width: AVATAR_DIAMETER },
  // Overlaps the bottom edge of the avatar.
  actions: { alignSelf: 'center', bottom: -SMALL_ICON_WIDTH / 2, position: 'absolute', zIndex: 1 },
  score: { marginTop: SPACING.s },
  noGame: { marginTop: SPACING.xxs, textAlign: 'center' },
  empty: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: AVATAR_DIAMETER,
    justifyContent: 'center',
    width: AVATAR_DIAMETER,
  },
  footer: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    height: LINEUP_CARD_FOOTER_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  rewards: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 24 },
});
