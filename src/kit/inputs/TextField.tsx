import type { Ref } from 'react';
// oxlint-disable-next-line no-restricted-imports -- all other files use this component
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { isAndroid } from '@/platform/operatingSystem';
import { fonts } from '@/theme/fonts';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import type { ColorRef } from '@/theme/themeColors';

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  colorRef?: ColorRef;
  placeholderColorRef?: ColorRef;
  semiBold?: boolean;
  ref?: Ref<TextInput>;
}

/** Plain text field without a border or background, on which the app's other inputs are based. */
export const TextField = ({
  colorRef = 'onSurface',
  placeholderColorRef = 'onSurfaceVariant',
  semiBold = false,
  ...rest
}: TextFieldProps) => {
  const color = useThemeColor(colorRef);
  const translucentColor = useThemeColor(colorRef, {}, OPACITY_VALUES['[30]']);
  return (
    <TextInput
      {...rest}
      placeholderTextColor={useThemeColor(placeholderColorRef)}
      // Android doesn't make this color translucent automatically, so an opaque color would hide the selected text.
      selectionColor={isAndroid ? translucentColor : color}
      cursorColor={color}
      selectionHandleColor={color}
      allowFontScaling={false}
      autoCapitalize="none"
      autoCorrect={false}
      // By default, iOS opens the keyboard when a short scroll or a swipe to the next page starts on the field.
      rejectResponderTermination={false}
      style={[styles.text, semiBold && styles.semiBold, { color }]}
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
    // Removes the browser's default focus outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingHorizontal: 0, // Android adds 4 points by default
    paddingVertical: 0,
  },
  semiBold: { fontFamily: fonts.families.interSemiBold },
});
