import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { PlayerAvailabilityContainer } from './PlayerAvailabilityContainer';

export interface PlayerNameProps {
  name: string;
  availabilityStatus?: PlayerAvailabilityRecord | null;
}

export const PlayerName = ({ name, availabilityStatus }: PlayerNameProps) => (
  <View style={styles.row}>
    <Label size="large" {...singleLineCropped} style={styles.name}>
      {name}
    </Label>
    <PlayerAvailabilityContainer playerAvailability={availabilityStatus} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  name: { flexShrink: 1 },
});
