import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

// Rows hold hundreds of texts and boxes in a few colours. A style that is always the same object costs them least.
const texts = new Map<string, TextStyle>();
const boxes = new Map<string, ViewStyle>();

const kept = <Style>(styles: Map<string, Style>, key: string, make: () => Style) => {
  const known = styles.get(key);
  if (known) return known;
  const style = make();
  styles.set(key, style);
  return style;
};

export const textColorStyle = (color: string) => kept(texts, color, () => StyleSheet.create({ text: { color } }).text);

export const boxColorStyle = (backgroundColor: string, borderColor: string) =>
  kept(
    boxes,
    `${backgroundColor} ${borderColor}`,
    () => StyleSheet.create({ box: { backgroundColor, borderColor } }).box,
  );
