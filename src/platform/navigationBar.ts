import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { isIos } from './operatingSystem';

/** From 0 for black to 1 for white, as the eye weighs a colour like "#1F1F1F". */
const brightnessOf = (color: string) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16) / 255);
  return 0.3 * red + 0.59 * green + 0.11 * blue;
};

/**
 * Colours what lies behind Android's navigation bar, which lets the app shine through, and gives its buttons the
 * contrast to it.
 */
export const setNavigationBarColor = (color: string) => {
  if (isIos) return;
  const failed = (error: unknown) => console.error('[useNavigationBar] failed to set background color', error);
  try {
    NavigationBar.setStyle(brightnessOf(color) < 0.5 ? 'light' : 'dark');
    setBackgroundColorAsync(color).catch(failed);
  } catch (error) {
    failed(error);
  }
};

/** A new window has white buttons again, but the package sets no style twice in a row: only a change gets through. */
export const renewNavigationBar = () => {
  if (isIos) return;
  NavigationBar.setStyle('light');
  NavigationBar.setStyle('dark');
};
