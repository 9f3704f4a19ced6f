import { StyleSheet, View } from 'react-native';
import { MomentumBars } from '@/components/games/MomentumBars';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerStatsByGameRecord, ScoringTimelineBarRecord } from '@/records/games';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getMinutesPlayed } from '@/utils/playerGameStats';
import { FootballGameInfo } from './FootballGameInfo';
import { formatPlayerMomentum } from './formatPlayerMomentum';

interface FootballGameResultProps {
  closeModal: () => void;
  stats: FootballPlayerStatsByGameRecord;
  timeline?: readonly ScoringTimelineBarRecord[];
}

/** How a player's score came about, and the way to his game. */
export const FootballGameResult = ({ closeModal, stats, timeline }: FootballGameResultProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const minutes = getMinutesPlayed(stats.stats);
  return (
    <ThemedView style={styles.panel}>
      <View style={styles.title}>
        <Title role="heading" size="small" colorRef="onSurfaceVariant" style={styles.text}>
          {write('player.playerScoring')}
        </Title>
        <Body size="small" colorRef="onSurfaceVariant">
          {`${minutes}' ${translate('player.minPlayed', { count: minutes })}`}
        </Body>
      </View>
      <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.momentum}>
        {!timeline?.length && <PlayerNoMomentum playerStats={stats} />}
        {minutes > 0 && <PlayerMomentum playerMomentum={timeline} />}
      </ThemedView>
      <FootballGameInfo gameId={stats.gameId} onPress={closeModal} />
    </ThemedView>
  );
};

/** Why a player has no timeline; nothing for one who plays. */
const PlayerNoMomentum = ({ playerStats }: { playerStats: FootballPlayerStatsByGameRecord }) => {
  const write = useWrite();
  const { stats, outOfGameSheet, wasOut, wasOnBench } = playerStats;
  const isOut = outOfGameSheet || wasOut;
  const cameOn = stats?.Started || stats?.subbedOnAt;
  if (!isOut && cameOn) return null;
  const reason = isOut ? 'outOfSquad' : wasOnBench ? 'wasOnBench' : 'bench';
  return (
    <View style={styles.column}>
      <Icon name={isOut ? 'Out' : 'Bench'} colorRef="onSurfaceVariant" />
      <Body size="small" colorRef="onSurfaceVariant" style={styles.momentumText}>
        {write(`playerStatsModal.status.${reason}`)}
      </Body>
    </View>
  );
};

/** How a player's score stood, five minutes by five minutes. */
const PlayerMomentum = ({ playerMomentum }: { playerMomentum?: readonly ScoringTimelineBarRecord[] }) => {
  const write = useWrite();
  const bars = formatPlayerMomentum(playerMomentum);
  return bars.length ? (
    <MomentumBars bars={bars} lastMin={5 * (bars.length - 1)} width={WIDTH_WITH_PADDING - 2 * SPACING.xl} height={86} />
  ) : (
    <XSEmptyState text={write('player.noTimeLine')} />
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
