import type { Ref } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the one place
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { isAndroid } from '@/platform/operatingSystem';
import { fonts } from '@/theme/fonts';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import type { ColorRef } from '@/theme/themeColors';

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  colorRef?: ColorRef;
  placeholderColorRef?: ColorRef;
  /** Reaches the field itself, to move the focus. */
  ref?: Ref<TextInput>;
}

/** The bare field in which one types. What surrounds it is up to the inputs that are made of it. */
export const TextField = ({
  colorRef = 'onSurface',
  placeholderColorRef = 'onSurfaceVariant',
  ...rest
}: TextFieldProps) => {
  const color = useThemeColor(colorRef);
  const translucent = useThemeColor(colorRef, {}, OPACITY_VALUES['[30]']);
  return (
    <TextInput
      {...rest}
      placeholderTextColor={useThemeColor(placeholderColorRef)}
      // Android draws it as it is behind selected letters, which have the same colour.
      selectionColor={isAndroid ? translucent : color}
      cursorColor={color}
      selectionHandleColor={color}
      allowFontScaling={false}
      autoCapitalize="none"
      autoCorrect={false}
      // Else an iPhone brings the keyboard after each short scroll, and each swipe to the next page, that begins on the field.
      rejectResponderTermination={false}
      style={[styles.text, { color }]}
    />
  );
};

const styles = StyleSheet.create({
  text: {
    flex: 1,
    fontFamily: fonts.families.interMedium,
    fontSize: fonts.sizes.s,
    height: '100%',
    minWidth: 0,
    // Browsers would frame it once more.
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingVertical: 0,
  },
});
