import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { FootballGameWithProgress } from '@/records/liveGames';
import { SPACING } from '@/theme/sizes';
import { getEventPlayers } from './eventPlayers';
import { MatchSection } from './MatchSection';
import { PlayerLine, EVENT_HIT_SLOP } from './PlayerLine';

/**
 * Goals, cards and substitutions, grouped by half. The home team's events are on the left, the away team's on the
 * right.
 */
export const MatchSummary = ({ game }: { game: FootballGameWithProgress }) => {
  const translate = useTranslate();
  const { events, displayHalftime, halftime, fulltime, status, homeTeam, awayTeam } = game;
  if (!events.length && !displayHalftime) return null;
  const renderEvents = (half: number) =>
    events
      .filter(({ period }) => period === half)
      .map((event, index) => (
        <GameEvent key={index} event={event} team={(event.isHome ? homeTeam : awayTeam).DisplayName} />
      ));
  return (
    <MatchSection title="gameDetails.sections.summary">
      <View style={styles.events}>
        {renderEvents(1)}
        {displayHalftime && <HalfScoreDivider text={translate('gameDetails.halfTime')} score={halftime} />}
        {renderEvents(2)}
        {status === GameStatus.played && <HalfScoreDivider text={translate('gameDetails.fullTime')} score={fulltime} />}
      </View>
    </MatchSection>
  );
};

const HalfScoreDivider = ({ text, score = '' }: { text: string; score?: string }) => (
  <View style={styles.end}>
    <Divider style={styles.line} />
    <Label size="small" colorRef="onSurfaceVariant">
      {`${text.toUpperCase()} ${score}`}
    </Label>
    <Divider style={styles.line} />
  </View>
);

interface GameEventProps {
  event: FootballGameWithProgress['events'][number];
  /** Team name for screen readers. Visually, the event's side shows the team. */
  team?: string;
}

const GameEvent = ({ event, team }: GameEventProps) => {
  const players = getEventPlayers(event);
  return players.length ? (
    <View style={[styles.event, !event.isHome && styles.away]}>
      <Body
        size="small"
        colorRef="onSurfaceVariant"
        aria-label={[`${event.time ?? ''}'`, team].filter(Boolean).join(', ')}
        style={styles.time}
      >
        {`${event.time ?? ''}'`}
      </Body>
      <View style={styles.lines}>
        {players.map((player, index) => (
          <PlayerLine
            key={index}
            {...player}
            isHome={event.isHome}
            isFirst={index === 0}
            isLast={index === players.length - 1}
          />
        ))}
      </View>
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  events: { gap: 2 * EVENT_HIT_SLOP },
  end: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  line: { flex: 1 },
  event: { alignItems: 'center', flexDirection: 'row' },
  away: { flexDirection: 'row-reverse' },
  time: { minWidth: 30, textAlign: 'center' },
  lines: { flex: 1, gap: SPACING.xxs },
});
