import { processColor } from 'react-native';

/**
 * Converts a React Native color to a CSS color for canvases. Returns `undefined` if React Native doesn't know the
 * color.
 */
export const toCanvasColor = (color: any): string | undefined => {
  const value = typeof color === 'object' ? color?.payload : color;
  const colorNumber = typeof value === 'number' ? value : processColor(value);
  if (typeof colorNumber !== 'number') return undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((bits) => (colorNumber >>> bits) & 255);
  return `rgba(${red}, ${green}, ${blue}, ${alpha! / 255})`;
};
