import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { getMinutesPlayed } from '@/utils/playerGameStats';
import { FootballGameInfo } from './FootballGameInfo';
import { PlayerMomentum } from './PlayerMomentum';
import { PlayerNoMomentum } from './PlayerNoMomentum';

interface FootballGameResultProps {
  closeModal: () => void;
  stats: FootballPlayerStatsByGameRecord;
}

/** How a player's score came about, and the way to his game. */
export const FootballGameResult = ({ closeModal, stats }: FootballGameResultProps) => {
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
        <PlayerNoMomentum playerStats={stats} />
        {minutes > 0 && <PlayerMomentum playerMomentum={stats.scoringTimeLine} />}
      </ThemedView>
      <FootballGameInfo gameId={stats.gameId} onPress={closeModal} />
    </ThemedView>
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
});
