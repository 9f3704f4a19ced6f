import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { Availability } from '@/records/players';
import { SPACING } from '@/theme/sizes';
import { getAvailabilityWord } from '@/utils/availability';
import { PlayerAvailability } from './PlayerAvailability';

export interface PlayerAvailabilityContainerProps {
  playerAvailability?: Availability | null;
  /** False for a column with a title and a large icon. */
  row?: boolean;
  /** In a row: says it in a word too. */
  withLegend?: boolean;
}

/** Whether a player can play; nothing where it is not known. */
export const PlayerAvailabilityContainer = ({
  playerAvailability,
  row = true,
  withLegend = false,
}: PlayerAvailabilityContainerProps) => {
  const write = useWrite();
  if (!playerAvailability) return null;
  const word = getAvailabilityWord(playerAvailability);
  if (row) {
    return (
      <View style={[styles.row, !withLegend && styles.afterName]}>
        <View aria-hidden={withLegend}>
          <PlayerAvailability playerAvailability={playerAvailability} />
        </View>
        {withLegend && <Label colorRef="onSurfaceVariant">{write(`playerAvailability.statuses.${word}`)}</Label>}
      </View>
    );
  }
  return (
    <View collapsable={false} style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant">
        {write('playerAvailability.status')}
      </Label>
      <View aria-hidden>
        <PlayerAvailability big playerAvailability={playerAvailability} />
      </View>
      <Body size="small" colorRef="onSurfaceVariant">
        {write(`playerAvailability.shortStatuses.${word}`)}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  afterName: { marginLeft: SPACING.xxs },
  column: { alignItems: 'center', gap: SPACING.xs, justifyContent: 'center' },
});
