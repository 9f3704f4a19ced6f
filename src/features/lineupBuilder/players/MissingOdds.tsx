import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Answer } from '@/kit/lists/Answer';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Label } from '@/kit/text/Label';
import type { GameweekRecord } from '@/records/gameweeks';
import { requestOf } from '@/store/answer';
import { selectGameweekOfLineup } from '@/store/lineupBuilder/selectedLineup';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** How it goes with the odds and standings of a gameweek's teams. */
export const useTeamsStats = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state.gamesOdds.answers[gameweek?.id ?? ''] ?? 'none');
  return requestOf(answer, () => dispatch(updateTeamStats(gameweek)));
};
const useStatsForLineup = () => useTeamsStats(useAppSelector(selectGameweekOfLineup));

/** In place of odds that are not held: a wait, a question mark after a failure, or what stands for none. */
export const MissingOdds = ({ none = null }: { none?: ReactNode }) => {
  const { isFetching, isError } = useStatsForLineup();
  if (isFetching) return <TextSkeleton height={12} maxWidth={30} />;
  return isError ? <Label colorRef="onSurfaceVariant">?</Label> : none;
};

/** Above a list whose rows lack them: another try for all. */
export const OddsFailure = () => {
  const translate = useTranslate();
  const request = useStatsForLineup();
  if (!request.isError) return null;
  return (
    <View style={styles.line}>
      <Label colorRef="onSurfaceVariant" style={styles.text}>
        {`${upperFirst(translate('lineupBuilder.moreStats.odds'))}: ${translate('filters.error')}`}
      </Label>
      <Answer small to={request} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, paddingBottom: SPACING.s },
  text: { flex: 1 },
});
