import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { StandingsEntryRecord } from '@/records/teamPage';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { getStandingsRankColorRef } from './standingsRows';
import { StandingsColorMark, StandingsRow, StandingsHeaderRow } from './StandingsTable';

const COLUMN_TITLE_KEYS = [
  'teamPage.matchesPlayed',
  'teamPage.wins',
  'teamPage.draws',
  'teamPage.losses',
  'teamPage.goalsFor',
  'teamPage.goalsAgainst',
  'teamPage.goalsDifference',
] as const;

const StandingsFullLine = ({ teamId, standings }: { teamId: string; standings: StandingsEntryRecord }) => {
  const { played, win, draw, loss, goals_for, goals_against } = standings.standing;
  const difference = goals_for - goals_against;
  const values = [played, win, draw, loss, goals_for, goals_against, difference > 0 ? `+${difference}` : difference];
  return <StandingsRow teamId={teamId} standings={standings} stats={values} />;
};

/** Text keys by relegation status. Any other status is the name of a competition that the team qualifies for. */
const RELEGATION_TEXT_KEYS: Partial<Record<string, TextKey>> = {
  Relegation: 'teamPage.relegation',
  'Possible Relegation': 'teamPage.possibleRelegation',
  'Relegation Play-off': 'teamPage.relegationPlayOff',
};

/** Explains the rank colors. Each color is listed only once, because it has only one meaning. */
const StandingsLegend = ({ standings }: { standings: readonly StandingsEntryRecord[] }) => {
  const translate = useTranslate();
  const statusesByColor = new Map<ReturnType<typeof getStandingsRankColorRef>, string>();
  for (const { standing } of standings) {
    const colorRef = getStandingsRankColorRef(standing.statusColor);
    if (standing.status && !statusesByColor.has(colorRef)) statusesByColor.set(colorRef, standing.status);
  }
  return (
    <View style={styles.legend}>
      {[...statusesByColor].map(([colorRef, status]) => {
        const relegationTextKey = RELEGATION_TEXT_KEYS[status];
        return (
          <View key={colorRef} style={styles.item}>
            <StandingsColorMark colorRef={colorRef} />
            <Body size="small" colorRef="onSurfaceVariant">
              {upperFirst(
                relegationTextKey ? translate(relegationTextKey) : `${translate('teamPage.qualifyFor')} ${status}`,
              )}
            </Body>
          </View>
        );
      })}
    </View>
  );
};

/** The full standings of a team's league. */
export const Standings = ({ route }: ScreenProps<'Standings'>) => {
  const { standings = [], teamId = '' } = route.params;
  const translate = useTranslate();
  const t = useT();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
  });
  const columnTitles = COLUMN_TITLE_KEYS.map((key) => translate(key).toUpperCase());
  return (
    <BottomSheet header={<BottomSheetHeader title={t('teamPage.standings')} closeBottomSheet={closeBottomSheet} />}>
      <SheetScrollView>
        {/* Scrolls horizontally, because the table is wider than very narrow screens. */}
        <ScrollView horizontal bounces={false} contentContainerStyle={styles.window}>
          <ThemedView style={styles.table}>
            <StandingsHeaderRow columns={[...columnTitles, t('teamPage.points')]} />
            {standings.map((entry) => (
              <StandingsFullLine key={entry.team.TeamId} teamId={teamId} standings={entry} />
            ))}
          </ThemedView>
        </ScrollView>
        <StandingsLegend standings={standings} />
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  window: { flexGrow: 1, justifyContent: 'center', paddingTop: SPACING.l },
  table: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    paddingHorizontal: SPACING.s,
    paddingVertical: SPACING.m,
    width: Math.max(WIDTH_WITH_PADDING, 344),
  },
  legend: { alignSelf: 'center', gap: SPACING.xs, marginVertical: SPACING.m, width: WIDTH_WITH_PADDING },
  item: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
});
