import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { Scarcities, UppercaseScarcities } from '@/constants/scarcities';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/scales';

interface CardsSupplyProps {
  scarcity: Scarcities | UppercaseScarcities;
  supply: number;
}

/** How many cards there are of a scarcity. */
export const CardsSupply = ({ scarcity, supply }: CardsSupplyProps) => (
  <View style={styles.row}>
    <VexaloCardIcon scarcity={scarcity.toUpperCase()} />
    <Body>{supply}</Body>
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs } });
