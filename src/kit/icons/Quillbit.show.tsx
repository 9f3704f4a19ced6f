import { StyleSheet, View } from 'react-native';
import { LogoColors, QBLoading } from './QBLoading';
import { Quillbit } from './Quillbit';

const styles = StyleSheet.create({ dark: { backgroundColor: '#056155', padding: 12 } });

export default {
  mark: (
    <View style={styles.dark}>
      <Quillbit />
    </View>
  ),
  ...Object.fromEntries(
    Object.entries(LogoColors).map(([name, color]) => [
      `loading, ${name}`,
      <View key={name} style={styles.dark}>
        <QBLoading color={color} />
      </View>,
    ]),
  ),
};
