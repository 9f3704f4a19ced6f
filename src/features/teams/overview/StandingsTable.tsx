import { StyleSheet, View } from 'react-native';
import {
  STANDINGS_COLUMN_WIDTH,
  STANDINGS_INDICATOR_WIDTH,
  STANDINGS_LINE_HEIGHT,
  STANDINGS_RANK_COLUMN_WIDTH,
  STANDINGS_RANK_MARGIN_RIGHT,
} from '@/features/teams/teamPageSizes';
import { useT } from '@/hooks/useT';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { StandingsEntryRecord } from '@/records/teamPage';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getStandingsRankColorRef } from './standingsRows';

/** Cell of the header row or of a team's row. */
export const StandingItem = ({ label }: { label: string | number }) => (
  <Body size="small" colorRef="onSurfaceVariant" style={styles.cell} {...singleLine}>
    {label}
  </Body>
);

export const StandingsColorMark = ({ colorRef }: { colorRef: ColorRef }) => (
  <ThemedView backgroundColorRef={colorRef} style={styles.mark} />
);

const StandingsRank = ({ standings: { standing } }: { standings: StandingsEntryRecord }) => (
  <View style={styles.rank}>
    <StandingsColorMark colorRef={getStandingsRankColorRef(standing.statusColor)} />
    <Label>{`#${standing.rank ?? '-'}`}</Label>
  </View>
);

/** Header row of the standings. The titles of the rank and club columns come before `columns`. */
export const StandingsHeaderRow = ({ columns }: { columns: readonly string[] }) => {
  const t = useT();
  return (
    <View style={styles.line}>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.rank} {...singleLine}>
        {t('teamPage.rank')}
      </Body>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.club} {...singleLine}>
        {t('teamPage.club')}
      </Body>
      {columns.map((label) => (
        <StandingItem key={label} label={label} />
      ))}
    </View>
  );
};

interface StandingsRowProps {
  /** Id of the team whose row is highlighted. */
  teamId: string;
  standings: StandingsEntryRecord;
  /** Stats shown between the team's code and its points. */
  stats: readonly (string | number)[];
}

export const StandingsRow = ({ teamId, standings, stats }: StandingsRowProps) => {
  const { team, standing } = standings;
  return (
    <ThemedView
      accessible
      backgroundColorRef={team.TeamId === teamId ? 'transparentInverseSurfaceLow' : 'surfaceContainer'}
      style={[styles.line, styles.team]}
    >
      <StandingsRank standings={standings} />
      <View style={[styles.club, styles.name]}>
        <TeamImage source={team.PictureUrl} />
        <Label {...singleLine}>{team.Code}</Label>
      </View>
      {stats.map((value, index) => (
        <StandingItem key={index} label={value} />
      ))}
      <Label style={styles.cell}>{standing.points}</Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', width: '100%' },
  team: {
    borderBottomRightRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    paddingVertical: SPACING.xxxs,
  },
  rank: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xs,
    marginRight: STANDINGS_RANK_MARGIN_RIGHT,
    width: STANDINGS_RANK_COLUMN_WIDTH,
  },
  mark: {
    borderBottomRightRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    height: STANDINGS_LINE_HEIGHT,
    width: STANDINGS_INDICATOR_WIDTH,
  },
  club: { flex: 1 },
  name: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  cell: { textAlign: 'center', width: STANDINGS_COLUMN_WIDTH },
});
