import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { ShownFootballGame } from '@/records/liveGames';
import { SPACING } from '@/theme/sizes';
import { getEventLines } from './eventLines';
import { PlayerLine, ROOM_AROUND_EVENTS } from './PlayerLine';
import { Section } from './Section';

/** Goals, cards and substitutions by half: the home team's from the left, the other's from the right. */
export const MatchSummary = ({ game }: { game: ShownFootballGame }) => {
  const translate = useTranslate();
  const { events, displayHalftime, halftime, fulltime, status, homeTeam, awayTeam } = game;
  if (!events.length && !displayHalftime) return null;
  const eventsOf = (half: number) =>
    events
      .filter(({ period }) => period === half)
      .map((event, place) => (
        <GameEvent key={place} event={event} team={(event.isHome ? homeTeam : awayTeam).DisplayName} />
      ));
  return (
    <Section title="gameDetails.sections.summary">
      <View style={styles.events}>
        {eventsOf(1)}
        {displayHalftime && <EndOfHalf text={translate('gameDetails.halfTime')} score={halftime} />}
        {eventsOf(2)}
        {status === GameStatus.played && <EndOfHalf text={translate('gameDetails.fullTime')} score={fulltime} />}
      </View>
    </Section>
  );
};

const EndOfHalf = ({ text, score = '' }: { text: string; score?: string }) => (
  <View style={styles.end}>
    <Divider style={styles.line} />
    <Label size="small" colorRef="onSurfaceVariant">
      {`${text.toUpperCase()} ${score}`}
    </Label>
    <Divider style={styles.line} />
  </View>
);

interface GameEventProps {
  event: ShownFootballGame['events'][number];
  /** Whose it is. Its side shows it to those who see. */
  team?: string;
}

const GameEvent = ({ event, team }: GameEventProps) => {
  const lines = getEventLines(event);
  return lines.length ? (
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
        {lines.map((line, place) => (
          <PlayerLine
            key={place}
            {...line}
            isHome={event.isHome}
            isFirst={place === 0}
            isLast={place === lines.length - 1}
          />
        ))}
      </View>
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  events: { gap: 2 * ROOM_AROUND_EVENTS },
  end: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  line: { flex: 1 },
  event: { alignItems: 'center', flexDirection: 'row' },
  away: { flexDirection: 'row-reverse' },
  time: { minWidth: 30, textAlign: 'center' },
  lines: { flex: 1, gap: SPACING.xxs },
});
