import { StyleSheet, View } from 'react-native';
import { LegendLabel } from './LegendLabel';

const styles = StyleSheet.create({ header: { flexDirection: 'row', height: 40 } });

export default {
  'table header': (
    <View style={styles.header}>
      <LegendLabel title="Name" leftAligned largeColumn />
      <LegendLabel title="L5" isDesc />
      <LegendLabel title="L15" isAsc />
      <LegendLabel title="Proj." highlighted />
      <LegendLabel title="Odds" disabled />
      <LegendLabel title="Pts" smallColumn />
    </View>
  ),
};
