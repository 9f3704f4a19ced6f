import { StyleSheet, View } from 'react-native';
import { Rank } from '@/components/managers/Rank';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { LiveCircle } from '@/kit/lists/LiveCircle';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LeagueLeaderboardEntryRecord } from '@/records/leaderboards';
import {
  selectLeagueLeaderboardById,
  selectLongTermLeaderboardSelectedLeagueIsOnGoing,
  selectLongTermLeaderboardsFilters,
  selectLongTermLeaderboardsManagerSlug,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppSelector } from '@/store/store';
import { LEAGUE_LEADERBOARD_BODY_HEIGHT } from '@/theme/leaderboardSizes';
import { BORDER_RADIUS, DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import { LeagueLeaderboardFooter } from './LeagueLeaderboardFooter';
import { ManagerAvatarGradient, ManagerNickname, TeamScore } from './managerRowParts';

/** A row of a month-long league's leaderboard. A border highlights the manager for whom the leaderboard was opened. */
export const LeagueLeaderboard = ({ id }: { id: string }) => {
  const entry = useAppSelector((state) => selectLeagueLeaderboardById(state, id));
  const highlightedManagerSlug = useAppSelector(selectLongTermLeaderboardsManagerSlug);
  const { showTopScores } = useAppSelector(selectLongTermLeaderboardsFilters);
  return entry ? (
    <ThemedView borderColorRef={entry.user === highlightedManagerSlug ? 'primary' : 'transparent'} style={styles.card}>
      <LeagueLeaderboardBody leagueLeaderboard={entry} />
      {showTopScores && <LeagueLeaderboardFooter leagueLeaderboard={entry} />}
    </ThemedView>
  ) : null;
};

interface LeaderboardEntryProps {
  leagueLeaderboard: LeagueLeaderboardEntryRecord;
}

const LeagueLeaderboardBody = ({ leagueLeaderboard }: LeaderboardEntryProps) => {
  const { vexaloUser, rank, totalScore } = leagueLeaderboard;
  return (
    <View style={styles.body}>
      <ManagerAvatarGradient pictureUrl={vexaloUser?.PictureUrl} />
      <View style={styles.rank}>{!!rank && <Rank rank={rank} />}</View>
      <View style={styles.manager}>
        <ManagerNickname nickname={vexaloUser?.Nickname} />
        <TeamScore score={totalScore} />
      </View>
      <CurrentLineup leagueLeaderboard={leagueLeaderboard} />
    </View>
  );
};

/** The manager's lineup in the current gameweek. Renders `null` unless the league is ongoing. */
const CurrentLineup = ({ leagueLeaderboard: { currentGwLineup } }: LeaderboardEntryProps) => {
  const translate = useTranslate();
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  if (!useAppSelector(selectLongTermLeaderboardSelectedLeagueIsOnGoing)) return null;
  if (!currentGwLineup)
    return (
      <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.lineup}>
        <Label size="small" colorRef="surfaceDisable">
          {translate('gwCenter.lineups.noLineup')}
        </Label>
      </ThemedView>
    );
  const { Score, CardsLeft = 0, CardsLive = 0 } = currentGwLineup;
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.lineup}>
      <View style={styles.figures}>
        <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.score}>
          <Label size="small">{localizeNumber(Number(Score) || 0, 1)}</Label>
        </ThemedView>
        <RemainingCards cardsLeft={CardsLeft + CardsLive} />
      </View>
      <ThemedView style={styles.live}>
        <LiveCircle />
        <Label size="small" colorRef="live70">
          {t('gwCenter.lineups.liveFixed')}
        </Label>
      </ThemedView>
    </ThemedView>
  );
};

/** Number of cards that can still score points. */
const RemainingCards = ({ cardsLeft }: { cardsLeft: number }) => {
  const translate = useTranslate();
  const colorRef = cardsLeft ? 'onSurfaceVariant' : 'onSurface';
  return (
    <View style={[styles.cards, !cardsLeft && styles.none]}>
      <View style={styles.icon}>
        <Icon name="PlayerCards" colorRef={colorRef} width={18} />
        <View style={styles.count}>
          <Label size="small" colorRef="surfaceContainer">
            {cardsLeft}
          </Label>
        </View>
      </View>
      <Label size="small" colorRef={colorRef}>
        {translate('gwCenter.lineups.left')}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.medium, borderWidth: 1, overflow: 'hidden' },
  body: { alignItems: 'center', flexDirection: 'row', height: LEAGUE_LEADERBOARD_BODY_HEIGHT, paddingRight: SPACING.s },
  rank: { alignItems: 'center', width: 52 },
  manager: { flex: 1, gap: SPACING.xxs, paddingLeft: SPACING.s },
  lineup: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    borderWidth: 1,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
    width: 84,
  },
  figures: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  score: {
    borderRadius: BORDER_RADIUS.halfCircle,
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
  },
  // Covers the middle of the lineup's top border.
  live: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xxs,
    paddingHorizontal: SPACING.xxs,
    position: 'absolute',
    top: -7,
  },
  cards: { alignItems: 'center', gap: SPACING.xxxs },
  none: { opacity: DISABLED_OPACITY },
  icon: { alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute' },
});
