import { StyleSheet, View } from 'react-native';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';
import { FloatingActionButton } from './FloatingActionButton';
import { FloatingFilterButton } from './FloatingFilterButton';

const styles = StyleSheet.create({ listEnd: { height: FLOATING_BUTTON_TOTAL_HEIGHT, width: '100%' } });

export default {
  filters: (
    <View style={styles.listEnd}>
      <FloatingFilterButton title="Filters" />
    </View>
  ),
  'active filters': (
    <View style={styles.listEnd}>
      <FloatingFilterButton title="Filters" notificationCountSelector={() => 2} />
    </View>
  ),
  action: (
    <View style={styles.listEnd}>
      <FloatingActionButton primary icon="Add" title="Add a price alert" />
    </View>
  ),
};
