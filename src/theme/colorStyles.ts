import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

// Lists contain hundreds of texts and boxes in only a few colors. Reusing their style objects keeps rendering fast.
const textStyles = new Map<string, TextStyle>();
const boxStyles = new Map<string, ViewStyle>();

const getOrCreate = <Style>(styles: Map<string, Style>, key: string, create: () => Style) => {
  const existingStyle = styles.get(key);
  if (existingStyle) return existingStyle;
  const style = create();
  styles.set(key, style);
  return style;
};

export const getTextColorStyle = (color: string) =>
  getOrCreate(textStyles, color, () => StyleSheet.create({ text: { color } }).text);

export const getBoxColorStyle = (backgroundColor: string, borderColor: string) =>
  getOrCreate(
    boxStyles,
    `${backgroundColor} ${borderColor}`,
    () => StyleSheet.create({ box: { backgroundColor, borderColor } }).box,
  );
