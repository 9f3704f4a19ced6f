import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isIos } from '@/platform/operatingSystem';
import { initialSafeAreaMetrics } from '@/platform/windowMetrics';
import { layout } from '@/theme/sizes';

/**
 * Keeps content below the notch. On iOS, the padding is fixed, because a `SafeAreaView` loses its padding when its tab
 * is hidden and regains it only after the tab is shown again, so the page would jump every time. If the app started in
 * landscape, the inset is unknown and only a `SafeAreaView` can provide it.
 */
export const TopSafeArea = ({ style, ...props }: ViewProps) =>
  isIos && initialSafeAreaMetrics?.insets.top ? (
    <View {...props} style={[style, styles.belowNotch]} />
  ) : (
    <SafeAreaView {...props} edges={['top']} style={style} />
  );

const styles = StyleSheet.create({ belowNotch: { paddingTop: layout.topInset } });
