import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { SPACING } from '@/theme/sizes';
import { getAvailabilityTranslationKey } from '@/utils/availability';
import { PlayerAvailability } from './PlayerAvailability';

export interface PlayerAvailabilityContainerProps {
  playerAvailability?: PlayerAvailabilityRecord | null;
  /** If `false`, a column with a title and a large icon is shown instead of a row. */
  row?: boolean;
  /** Adds a text label to the icon. Only applies to rows. */
  withLegend?: boolean;
}

/** Shows whether a player can play. Renders nothing without `playerAvailability`. */
export const PlayerAvailabilityContainer = ({
  playerAvailability,
  row = true,
  withLegend = false,
}: PlayerAvailabilityContainerProps) => {
  const t = useT();
  if (!playerAvailability) return null;
  const statusKey = getAvailabilityTranslationKey(playerAvailability);
  if (row) {
    return (
      <View style={[styles.row, !withLegend && styles.afterName]}>
        <View aria-hidden={withLegend}>
          <PlayerAvailability playerAvailability={playerAvailability} />
        </View>
        {withLegend && <Label colorRef="onSurfaceVariant">{t(`playerAvailability.statuses.${statusKey}`)}</Label>}
      </View>
    );
  }
  return (
    <View collapsable={false} style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant">
        {t('playerAvailability.status')}
      </Label>
      <View aria-hidden>
        <PlayerAvailability big playerAvailability={playerAvailability} />
      </View>
      <Body size="small" colorRef="onSurfaceVariant">
        {t(`playerAvailability.shortStatuses.${statusKey}`)}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  afterName: { marginLeft: SPACING.xxs },
  column: { alignItems: 'center', gap: SPACING.xs, justifyContent: 'center' },
});
