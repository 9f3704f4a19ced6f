import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BaseballAtBatRecord, BaseballPitcherRow, BaseballPitchRecord } from '@/records/baseballGames';
import { selectBaseballPlayerStatsByGameById } from '@/store/games/selectors';
import type { BaseballPlayRow } from '@/store/liveGames/baseballPlays';
import { useAppSelector } from '@/store/store';
import { fonts, singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { LAST_PLAYS_LINE_HEIGHT, LAST_PLAYS_RIGHT_MARGIN } from './baseballSizes';
import { PitchMarker } from './PitchMarker';

/** Row in the list of plays: the name of a pitcher, a substitution, or an at-bat with its pitches. */
export const LastPlaysSectionListItem = ({ item }: { item: BaseballPlayRow }) => {
  if (item.type === 'pitcher') return <LastPlaysPitcher {...item.event} />;
  if (item.type === 'atBat') return item.event.events?.length ? <AtBat event={item.event} /> : null;
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.line}>
      <Body style={styles.description}>{item.event.description}</Body>
    </ThemedView>
  );
};

/** Header above a pitcher's plays, with column titles for both teams' scores. */
const LastPlaysPitcher = ({ playerId, homeTeam, awayTeam }: BaseballPitcherRow['event']) => {
  const t = useT();
  const pitcherName = useAppSelector(
    (state) => selectBaseballPlayerStatsByGameById(state, playerId)?.player.DisplayName,
  );
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.line}>
      <Label colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.description}>
        {`${pitcherName ?? ''} ${t('gwCenter.liveGame.pitching')}`}
      </Label>
      {[homeTeam, awayTeam].map((team, index) => (
        <Label key={index} size="small" colorRef="onSurfaceVariant" style={styles.score}>
          {team.slice(0, 3)}
        </Label>
      ))}
      <View style={styles.chevron} />
    </ThemedView>
  );
};

const AtBat = ({ event: { description, scoring, events } }: { event: BaseballAtBatRecord }) => {
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-expanded={isExpanded}
      backgroundColorRef="transparent"
      onPress={() => setIsExpanded(!isExpanded)}
    >
      <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.line}>
        <Body style={styles.description}>{description}</Body>
        <Body style={styles.score}>{scoring?.home_score}</Body>
        <Body style={styles.score}>{scoring?.away_score}</Body>
        <View style={styles.chevron}>
          <Icon name={isExpanded ? 'ExpandLess' : 'ExpandMore'} colorRef="onSurfaceVariant" />
        </View>
      </ThemedView>
      {isExpanded && <Pitches events={events?.filter(({ type }) => type === 'pitch') ?? []} />}
    </ThemedTouchableOpacity>
  );
};

const Pitches = ({ events }: { events: readonly BaseballPitchRecord[] }) => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="surface" style={styles.pitches}>
      <View style={styles.row}>
        <Label colorRef="onSurfaceVariant" style={styles.pitch}>
          {t('gwCenter.liveGame.pitch')}
        </Label>
        <Label colorRef="onSurfaceVariant" style={styles.type}>
          {t('gwCenter.liveGame.type')}
        </Label>
        <Label colorRef="onSurfaceVariant">{t('gwCenter.liveGame.mph')}</Label>
      </View>
      {events.map((event) => (
        <LastPlaysPitchAction key={event.id} event={event} />
      ))}
    </ThemedView>
  );
};

/** A pitch and what the runners did during it. */
const LastPlaysPitchAction = ({ event }: { event: BaseballPitchRecord }) => {
  const { outcome_id: outcome, count, pitcher, runners } = event;
  return (
    <>
      <View style={[styles.row, styles.action]}>
        <View style={[styles.row, styles.pitch]}>
          <PitchMarker number={count?.pitch_count} outcome={outcome} />
          <Label numberOfLines={2} style={styles.outcome}>
            {outcome}
          </Label>
        </View>
        <Label style={styles.type}>{upperFirst(pitcher?.pitch_type ?? '')}</Label>
        <Label>{pitcher?.pitch_speed}</Label>
      </View>
      {runners?.map(
        ({ id, description }) =>
          !!description && (
            <View key={id} style={[styles.row, styles.action]}>
              <ThemedView backgroundColorRef="onSurfaceVariant" borderColorRef="black" style={styles.info}>
                <Label colorRef="inverseOnSurface" style={styles.bold}>
                  i
                </Label>
              </ThemedView>
              <Label style={styles.outcome}>{description}</Label>
            </View>
          ),
      )}
    </>
  );
};

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    minHeight: LAST_PLAYS_LINE_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.xs,
  },
  description: { flex: 1 },
  score: { textAlign: 'center', width: 32 },
  chevron: { alignItems: 'flex-end', width: LAST_PLAYS_RIGHT_MARGIN - MAIN_CONTAINER_PADDING },
  pitches: {
    borderRadius: BORDER_RADIUS.small,
    marginBottom: SPACING.l,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  action: { minHeight: LAST_PLAYS_LINE_HEIGHT },
  pitch: { width: 140 },
  type: { width: 76 },
  outcome: { flex: 1 },
  info: { alignItems: 'center', borderRadius: 10, borderWidth: 1, height: 20, justifyContent: 'center', width: 20 },
  bold: { fontFamily: fonts.families.interBold },
});
