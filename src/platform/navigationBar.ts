import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { isIos } from './operatingSystem';

/** Returns the perceived brightness of a color such as "#1F1F1F", from 0 for black to 1 for white. */
const getBrightness = (color: string) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((index) => parseInt(color.slice(index, index + 2), 16) / 255);
  return 0.3 * red + 0.59 * green + 0.11 * blue;
};

/** Sets the color behind Android's transparent navigation bar, and the contrasting color of its buttons. */
export const setNavigationBarColor = (color: string) => {
  if (isIos) return;
  const handleError = (error: unknown) => console.error('[useNavigationBar] failed to set background color', error);
  try {
    NavigationBar.setStyle(getBrightness(color) < 0.5 ? 'light' : 'dark');
    setBackgroundColorAsync(color).catch(handleError);
  } catch (error) {
    handleError(error);
  }
};

/**
 * Gets `NavigationBar` back in sync with the system when there is a new window, in which the buttons are white again.
 * Sets both styles, because `NavigationBar` ignores a style that equals the last one.
 */
export const resetNavigationBar = () => {
  if (isIos) return;
  NavigationBar.setStyle('light');
  NavigationBar.setStyle('dark');
};
