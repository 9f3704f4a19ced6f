import { StyleSheet, View } from 'react-native';
import { useTeamsStats } from '@/hooks/useTeamsStats';
import { useTranslate } from '@/hooks/useTranslate';
import { Answer } from '@/kit/lists/Answer';
import { Label } from '@/kit/text/Label';
import type { GameweekRecord } from '@/records/gameweeks';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** Above a list whose rows lack a gameweek's odds and standings: another try for all. */
export const OddsFailure = ({ gameweek }: { gameweek?: GameweekRecord | null }) => {
  const translate = useTranslate();
  const request = useTeamsStats(gameweek);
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
