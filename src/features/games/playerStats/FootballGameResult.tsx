import { StyleSheet, View } from 'react-native';
import { MomentumBars } from '@/components/games/MomentumBars';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerStatsByGameRecord, ScoringTimelineBarRecord } from '@/records/games';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getMinutesPlayed } from '@/utils/playerGameStats';
import { createMomentumBars } from './createMomentumBars';
import { FootballGameInfo } from './FootballGameInfo';

interface FootballGameResultProps {
  closeModal: () => void;
  stats: FootballPlayerStatsByGameRecord;
  timeline?: readonly ScoringTimelineBarRecord[];
}

/** Timeline of a player's score, with a link to the game. */
export const FootballGameResult = ({ closeModal, stats, timeline }: FootballGameResultProps) => {
  const translate = useTranslate();
  const t = useT();
  const minutesPlayed = getMinutesPlayed(stats.stats);
  return (
    <ThemedView style={styles.panel}>
      <View style={styles.title}>
        <Title role="heading" size="small" colorRef="onSurfaceVariant" style={styles.text}>
          {t('player.playerScoring')}
        </Title>
        <Body size="small" colorRef="onSurfaceVariant">
          {`${minutesPlayed}' ${translate('player.minPlayed', { count: minutesPlayed })}`}
        </Body>
      </View>
      <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.momentum}>
        {!timeline?.length && <PlayerNoMomentum playerStats={stats} />}
        {minutesPlayed > 0 && <PlayerMomentum playerMomentum={timeline} />}
      </ThemedView>
      <FootballGameInfo gameId={stats.gameId} onPress={closeModal} />
    </ThemedView>
  );
};

/** Explains why a player has no timeline. Renders `null` for starters and for substitutes who came on. */
const PlayerNoMomentum = ({ playerStats }: { playerStats: FootballPlayerStatsByGameRecord }) => {
  const t = useT();
  const { stats, outOfGameSheet, wasOut, wasOnBench } = playerStats;
  const isOut = outOfGameSheet || wasOut;
  const hasPlayed = stats?.Started || stats?.subbedOnAt;
  if (!isOut && hasPlayed) return null;
  const reason = isOut ? 'outOfSquad' : wasOnBench ? 'wasOnBench' : 'bench';
  return (
    <View style={styles.column}>
      <Icon name={isOut ? 'Out' : 'Bench'} colorRef="onSurfaceVariant" />
      <Body size="small" colorRef="onSurfaceVariant" style={styles.momentumText}>
        {t(`playerStatsModal.status.${reason}`)}
      </Body>
    </View>
  );
};

/** Bar chart of a player's score during the game, with one bar per five minutes. */
const PlayerMomentum = ({ playerMomentum }: { playerMomentum?: readonly ScoringTimelineBarRecord[] }) => {
  const t = useT();
  const bars = createMomentumBars(playerMomentum);
  return bars.length ? (
    <MomentumBars bars={bars} lastMin={5 * (bars.length - 1)} width={WIDTH_WITH_PADDING - 2 * SPACING.xl} height={86} />
  ) : (
    <XSEmptyState text={t('player.noTimeLine')} />
  );
};

const styles = StyleSheet.create({
  panel: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  momentum: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    height: 90,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  column: { alignItems: 'center', gap: SPACING.m, paddingHorizontal: SPACING.m },
  momentumText: { textAlign: 'center' },
});
