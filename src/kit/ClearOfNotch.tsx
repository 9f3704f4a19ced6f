import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isIos } from '@/platform/operatingSystem';
import { safeArea } from '@/platform/windowMetrics';
import { layout } from '@/theme/sizes';

/**
 * Begins below the notch. An iPhone takes that room from a `SafeAreaView` whose tab is left, and gives it back only after
 * the tab has shown again: the page would jump down each time. One that lay as the app started has measured no such room.
 */
export const ClearOfNotch = ({ style, ...props }: ViewProps) =>
  isIos && safeArea?.insets.top ? (
    <View {...props} style={[style, styles.belowNotch]} />
  ) : (
    <SafeAreaView {...props} edges={['top']} style={style} />
  );

const styles = StyleSheet.create({ belowNotch: { paddingTop: layout.topInset } });
