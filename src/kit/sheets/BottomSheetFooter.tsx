import { View } from 'react-native';
import { layout } from '@/theme/sizes';

/** Ends what scrolls in a sheet: its last row can be drawn up over the phone's own bar. */
export const BottomSheetFooter = ({ extraHeight = 0 }: { extraHeight?: number }) => (
  <View style={{ height: layout.bottomInset + extraHeight }} />
);
