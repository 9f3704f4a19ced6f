import { processColor } from 'react-native';

/** As canvases take it; nothing for one that phones don't know. */
export const colorOf = (color: any): string | undefined => {
  const value = typeof color === 'object' ? color?.payload : color;
  const number = typeof value === 'number' ? value : processColor(value);
  if (typeof number !== 'number') return undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((bits) => (number >>> bits) & 255);
  return `rgba(${red}, ${green}, ${blue}, ${alpha! / 255})`;
};
