import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useWrite } from '@/hooks/useWrite';

interface CardFaceProps {
  /** All that counts of the card; without it the texts of the face. */
  label?: string;
  /** A link leads to a page of its own. */
  role?: 'button' | 'link';
  onPress?: () => void;
  /** Where a swipe offers it to those who see. */
  onDelete?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ACTIVATE = { name: 'activate' };

/**
 * Stands for a card that is pressed as a whole and holds buttons of its own. Phones' screen readers reach nothing inside
 * what can be pressed: so the card itself is `accessible={false}`, and its face lies beside the buttons. What else the
 * card shows is hidden where the label says it, or else one `accessible` group.
 */
export const CardFace = ({ label, role = 'button', onPress, onDelete, style, children }: CardFaceProps) => {
  const write = useWrite();
  return (
    <View
      accessible
      role={role}
      aria-label={label}
      aria-disabled={!onPress}
      accessibilityActions={onDelete ? [ACTIVATE, { name: 'delete', label: write('buttons.delete') }] : [ACTIVATE]}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'delete' ? onDelete : onPress)?.()}
      style={style}
    >
      {children}
    </View>
  );
};
