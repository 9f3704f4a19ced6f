import { StatusBar, type StatusBarProps } from '@/platform/statusBar';

/**
 * Device status bar with a transparent background. A screen can render its own `CustomStatusbar` to hide or restyle the
 * bar while the screen is shown.
 */
export const CustomStatusbar = ({ hidden = false, style = 'light' }: Partial<StatusBarProps>) => (
  <StatusBar hidden={hidden} style={style} />
);
