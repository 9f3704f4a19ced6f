import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface CardFaceProps {
  /** All that counts of the card. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const PRESS = [{ name: 'activate' }];

/**
 * The picture of a card that is pressed as a whole and holds buttons of its own. Phones' screen readers reach nothing
 * inside what can be pressed: so the card itself is `accessible={false}`, and its face stands for it beside the buttons.
 */
export const CardFace = ({ label, onPress, style, children }: CardFaceProps) => (
  <View
    accessible
    role="button"
    aria-label={label}
    aria-disabled={!onPress}
    accessibilityActions={PRESS}
    onAccessibilityAction={onPress}
    style={style}
  >
    {children}
  </View>
);
