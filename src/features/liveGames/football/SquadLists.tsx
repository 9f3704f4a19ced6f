import { StyleSheet, View } from 'react-native';
import { EventIcon } from '@/components/games/EventIcon';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import type { TextKey } from '@/i18n/translate';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type {
  FootballTeamPlayersRecord,
  FootballGameWithLineupsRecord,
  PlayerStatsInFormationRecord,
} from '@/records/liveGames';
import { singleLineCropped } from '@/theme/fonts';
import { MIN_TOUCH_TARGET, SPACING } from '@/theme/sizes';
import { GameSummaryTeamLogo } from './GameSummaryTeamLogo';
import { MatchSection } from './MatchSection';

interface PlayerLine {
  player: PlayerStatsInFormationRecord;
  hasPlayed?: boolean;
  hideJersey?: boolean;
}
interface SquadListsProps {
  title: TextKey;
  game: FootballGameWithLineupsRecord;
  getLines: (formation: FootballTeamPlayersRecord) => PlayerLine[];
}

/** Section with the players of both teams in two columns. Hidden if neither team has any. */
const SquadLists = ({ title, game, getLines }: SquadListsProps) => {
  const { homeTeamIds, awayTeamIds, teamsStats } = game;
  const [homeLines, awayLines] = [getLines(homeTeamIds), getLines(awayTeamIds)];
  return homeLines.length || awayLines.length ? (
    <MatchSection title={title}>
      <View style={styles.columns}>
        <View collapsable={false} style={styles.column}>
          <GameSummaryTeamLogo pictureUrl={teamsStats.homePictureUrl} />
          {homeLines.map((line) => (
            <NotStartingPlayerLine key={line.player.PlayerId} isHome {...line} />
          ))}
        </View>
        <Divider height="auto" />
        <View collapsable={false} style={[styles.column, styles.away]}>
          <GameSummaryTeamLogo pictureUrl={teamsStats.awayPictureUrl} />
          {awayLines.map((line) => (
            <NotStartingPlayerLine key={line.player.PlayerId} {...line} />
          ))}
        </View>
      </View>
    </MatchSection>
  ) : null;
};

const onBench = ({ substitutes, bench }: FootballTeamPlayersRecord): PlayerLine[] => [
  ...(substitutes ?? []).map((player) => ({ player, hasPlayed: true })),
  ...(bench ?? []).map((player) => ({ player })),
];
const outOfSquad = ({ out }: FootballTeamPlayersRecord): PlayerLine[] =>
  (out ?? []).map((player) => ({ player, hideJersey: true }));

/** Substitutes who came on, then those who didn't. */
export const BenchPlayers = ({ game }: { game: FootballGameWithLineupsRecord }) => (
  <SquadLists title="gameDetails.sections.bench" game={game} getLines={onBench} />
);
export const OutPlayers = ({ game }: { game: FootballGameWithLineupsRecord }) => (
  <SquadLists title="gameDetails.sections.out" game={game} getLines={outOfSquad} />
);

/** A player who didn't start. Tapping the line opens the player's page. */
const NotStartingPlayerLine = ({
  player: { PlayerId: id, MatchName, DisplayName, ShirtNumber },
  isHome = false,
  hasPlayed = false,
  hideJersey = false,
}: PlayerLine & { isHome?: boolean }) => {
  const push = useNavigationPush();
  return (
    <ThemedTouchableOpacity
      role="link"
      disabled={!id}
      onPress={() => push('SelectedPlayer', { id })}
      backgroundColorRef="transparent"
      style={[styles.line, !isHome && styles.awayLine]}
    >
      {!hideJersey && (
        <Body size="small" colorRef="onSurfaceVariant" style={[styles.number, !isHome && styles.right]}>
          {ShirtNumber ?? '-'}
        </Body>
      )}
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.name}>
        {MatchName || DisplayName}
      </Body>
      {hasPlayed && <EventIcon name="SubIn" />}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: SPACING.s },
  column: { flex: 1 },
  away: { alignItems: 'flex-end' },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: MIN_TOUCH_TARGET,
    width: '100%',
  },
  awayLine: { flexDirection: 'row-reverse' },
  number: { width: 20 },
  right: { textAlign: 'right' },
  name: { flexShrink: 1 },
});
