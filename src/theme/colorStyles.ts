import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

// Cached styles by color. Lists contain hundreds of texts and boxes in only a few colors, so reusing the style objects
// keeps rendering fast.
const textStyles = new Map<string, TextStyle>();
const boxStyles = new Map<string, ViewStyle>();

const getOrCreateStyle = <Style>(styles: Map<string, Style>, key: string, create: () => Style) => {
  const existingStyle = styles.get(key);
  if (existingStyle) return existingStyle;
  const style = create();
  styles.set(key, style);
  return style;
};

export const getTextColorStyle = (color: string) =>
  getOrCreateStyle(textStyles, color, () => StyleSheet.create({ text: { color } }).text);

export const getBoxColorStyle = (backgroundColor: string, borderColor: string) =>
  getOrCreateStyle(
    boxStyles,
    `${backgroundColor} ${borderColor}`,
    () => StyleSheet.create({ box: { backgroundColor, borderColor } }).box,
  );
