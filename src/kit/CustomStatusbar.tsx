import { StatusBar } from 'react-native';

export interface CustomStatusbarProps {
  hidden?: boolean;
  /** Color of the text and icons. */
  style?: 'light' | 'dark';
}

/**
 * Device status bar with a transparent background. A screen can render its own `CustomStatusbar` to hide or restyle the
 * bar while the screen is shown.
 */
export const CustomStatusbar = ({ hidden = false, style = 'light' }: CustomStatusbarProps) => (
  <StatusBar hidden={hidden} barStyle={`${style}-content`} />
);
