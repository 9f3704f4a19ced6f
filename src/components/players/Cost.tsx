import { StyleSheet, View } from 'react-native';
import { displayRoundedOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { CostHexagon, type CostHexagonProps } from './CostHexagon';

/** What a card costs in a lineup. */
export const Cost = ({ cost, small = false }: CostHexagonProps) => (
  <View>
    <CostHexagon cost={cost} small={small} />
    <View style={styles.over}>
      <Label size={small ? 'small' : 'medium'} colorRef="white">
        {displayRoundedOrDash(cost)}
      </Label>
    </View>
  </View>
);

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
