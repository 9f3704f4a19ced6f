import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { NavigationBar } from 'expo-navigation-bar';

/** Range of background brightness, from 0 (black) to 1 (white), in which buttons of each style are visible. */
const READABLE_BRIGHTNESS_RANGES = { light: [0, 0.6], dark: [0.4, 1] } as const;

/**
 * Reports Android's navigation buttons if they can't be seen against the bottom edge of the screen, which they cover.
 */
export const findNavigationBarFaults = async (
  screenshot: Buffer,
  style: Parameters<typeof NavigationBar.setStyle>[0],
) => {
  if (style !== 'light' && style !== 'dark') return [];
  const image = await loadImage(screenshot);
  const canvas = createCanvas(1, 1).getContext('2d');
  canvas.drawImage(image, 0, image.height - 8, image.width, 8, 0, 0, 1, 1);
  const [red = 0, green = 0, blue = 0] = canvas.getImageData(0, 0, 1, 1).data;
  const brightness = (0.3 * red + 0.59 * green + 0.11 * blue) / 255;
  const [darkest, brightest] = READABLE_BRIGHTNESS_RANGES[style];
  const background = `rgb(${red}, ${green}, ${blue})`;
  return brightness < darkest || brightness > brightest
    ? [`Android's navigation buttons are hard to see: ${style} on ${background}`]
    : [];
};
