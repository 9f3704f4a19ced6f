import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { UsedPlayerRecord } from '@/records/teamPage';
import { useAppSelector } from '@/store/store';
import { selectTeamUsualLineup } from '@/store/teams/selectors';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { FOOTBALL_PLAYFIELD_HEIGHT, FOOTBALL_PLAYFIELD_WIDTH, FootballPlayfield } from './FootballPlayfield';
import { ScoringPlayerAvatarAlt } from './ScoringPlayerAvatarAlt';

/** Formation lines with more players use the narrow layout, because each player has less space. */
const MAX_PLAYERS_IN_WIDE_LINE = 3;

const PlayersLine = ({ players }: { players: readonly UsedPlayerRecord[] }) => (
  <View style={styles.line}>
    {players.map(({ player, player_average }) => (
      <ScoringPlayerAvatarAlt
        key={player.PlayerId}
        onField
        withJerseyNumber
        narrow={players.length > MAX_PLAYERS_IN_WIDE_LINE}
        player={player}
        averageScore={player_average}
      />
    ))}
  </View>
);

/** A team's usual starting eleven, shown on a pitch. */
export const UsualLineup = ({ route }: ScreenProps<'UsualLineup'>) => {
  const t = useT();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({ backgroundColorRef: 'surfaceContainerHigh' });
  const lines = useAppSelector((state) => selectTeamUsualLineup(state, route.params.teamId ?? ''));
  return (
    <BottomSheet
      header={<BottomSheetHeader title={t('teamPage.usualStartingLineup')} closeBottomSheet={closeBottomSheet} />}
    >
      <SheetScrollView contentContainerStyle={styles.content}>
        {/* Scrolls horizontally, because the pitch is wider than very narrow screens. */}
        <ScrollView horizontal bounces={false} contentContainerStyle={styles.window}>
          <View style={styles.players}>
            <View aria-hidden style={StyleSheet.absoluteFill}>
              <FootballPlayfield />
            </View>
            {lines.map((players, index) => (
              <PlayersLine key={index} players={players} />
            ))}
          </View>
        </ScrollView>
        <ThemedView style={styles.explanation}>
          <Body size="small" colorRef="onSurfaceVariant">
            {t('teamPage.usualStartingLineup2')}
          </Body>
        </ThemedView>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.l, paddingTop: SPACING.l },
  window: { flexGrow: 1, justifyContent: 'center' },
  players: {
    height: FOOTBALL_PLAYFIELD_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.xl,
    paddingVertical: SPACING.l,
    width: FOOTBALL_PLAYFIELD_WIDTH,
  },
  line: { flexDirection: 'row' },
  explanation: { borderRadius: BORDER_RADIUS.small, padding: SPACING.s, width: WIDTH_WITH_PADDING },
});
