import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { OppScore } from '@/components/games/OppScore';
import { PickScoreGroups } from '@/constants/games';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey, translate as translateAny } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ProjectedLineupRecord } from '@/records/lineupBuilder';
import type { PickScoreDetailRecord } from '@/records/scoreSheets';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { LineupProjection } from './LineupProjection';
import { PickScore } from './PickScore';
import { PickScoreRadarChart } from './PickScoreRadarChart';

export interface ScoringProjectionsProps {
  /** Whether the player has a next game. Also `true` while this is still unknown. */
  hasGame: boolean;
  pickScoreProps?: PickScoreDetailRecord;
  projectedLineup?: ProjectedLineupRecord;
  /** The average score of players in the same position against the next opponent. */
  oppScoreAdjusted?: number;
  /** The player's positions, with opponent scores in `oppScores`. Without positions, `oppScoreAdjusted` is shown. */
  positions?: readonly string[];
  oppScores?: Record<string, { Average?: number } | undefined>;
}

/** The number of positions that fit next to each other. */
const MAX_VISIBLE_POSITIONS = 3;
const DATA_LINE_HEIGHT = 32;
const PENDING_PICK_SCORES: readonly unknown[] = [undefined, null, PickScoreGroups.Undefined, PickScoreGroups.NoValue];

/** How well a football player is expected to perform in their next game. */
export const ScoringProjections = ({
  hasGame,
  pickScoreProps = {},
  projectedLineup,
  oppScoreAdjusted,
  positions = [],
  oppScores = {},
}: ScoringProjectionsProps) => {
  const translate = useTranslate();
  const t = useT();
  const { score, radar, matchupScore } = pickScoreProps;
  const hasGrade = !PENDING_PICK_SCORES.includes(score);
  const getPositionShortName = (position: string) => {
    const key = `playerFullPositionsShort.${position}`;
    return isTextKey(key) ? translateAny(key) : position;
  };
  return (
    <ThemedView style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {t('scoringProjections.title')}
      </Title>
      <View style={styles.row}>
        <View style={[styles.column, styles.half]}>
          <Caption text={translate('lineupBuilder.moreStats.pickScoreGlobal')} />
          <PickScore pickScore={score} dataIsDefined={hasGame} />
          {hasGame && !hasGrade && <Caption text={translate('lineupBuilder.moreStats.waiting')} />}
        </View>
        {hasGame && hasGrade && (
          <View aria-hidden>
            <PickScoreRadarChart detailed={radar} pickScore={score} />
          </View>
        )}
      </View>
      <Divider />
      <View style={styles.row}>
        <ProjectionColumn title={translate('scoringProjections.projections')}>
          <LineupProjection projectedLineup={projectedLineup} dataIsDefined={hasGame} />
        </ProjectionColumn>
        <Divider height={16} />
        <ProjectionColumn title={translate('lineupBuilder.moreStats.oppScore')}>
          {positions.length ? (
            positions.slice(0, MAX_VISIBLE_POSITIONS).map((position) => (
              <View key={position} style={styles.column}>
                <OppScore small score={oppScores[position]?.Average} />
                {positions.length > 1 && <Label size="small">{getPositionShortName(position)}</Label>}
              </View>
            ))
          ) : (
            <OppScore small score={oppScoreAdjusted} />
          )}
        </ProjectionColumn>
        <Divider height={16} />
        <ProjectionColumn title={translate('lineupBuilder.moreStats.matchup')}>
          <MatchupIndicator score={matchupScore} dataIsDefined={hasGame} />
        </ProjectionColumn>
      </View>
    </ThemedView>
  );
};

const Caption = ({ text }: { text: string }) => (
  <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
    {upperFirst(text)}
  </Label>
);

const ProjectionColumn = ({ title, children }: { title: string; children: ReactNode }) => (
  <View collapsable={false} style={[styles.column, styles.third]}>
    <Caption text={title} />
    <View style={styles.data}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  column: { alignItems: 'center', gap: SPACING.xxs },
  half: { flex: 1 },
  third: { flex: 1 },
  text: { textAlign: 'center' },
  data: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, minHeight: DATA_LINE_HEIGHT },
});
