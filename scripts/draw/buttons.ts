import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { NavigationBar } from 'expo-navigation-bar';

/** Between the brightness of black, 0, and of white, 1, where buttons of either colour can be seen. */
const READABLE = { light: [0, 0.6], dark: [0.4, 1] } as const;

/** Android's own buttons lie over the foot of what the app draws: they need the colour that can be seen there. */
export const buttonFaultsOf = async (picture: Buffer, style: Parameters<typeof NavigationBar.setStyle>[0]) => {
  if (style !== 'light' && style !== 'dark') return [];
  const image = await loadImage(picture);
  const canvas = createCanvas(1, 1).getContext('2d');
  canvas.drawImage(image, 0, image.height - 8, image.width, 8, 0, 0, 1, 1);
  const [red = 0, green = 0, blue = 0] = canvas.getImageData(0, 0, 1, 1).data;
  const brightness = (0.3 * red + 0.59 * green + 0.11 * blue) / 255;
  const [least, most] = READABLE[style];
  const ground = `rgb(${red}, ${green}, ${blue})`;
  return brightness < least || brightness > most ? [`The phone’s own buttons are ${style} on ${ground}`] : [];
};
