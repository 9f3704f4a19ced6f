import { View } from 'react-native';
import { layout } from '@/theme/sizes';

/**
 * Space at the end of a sheet's scrollable content, so that the last row can be scrolled above the system navigation
 * bar.
 */
export const BottomSheetFooter = ({ extraHeight = 0 }: { extraHeight?: number }) => (
  <View style={{ height: layout.bottomInset + extraHeight }} />
);
