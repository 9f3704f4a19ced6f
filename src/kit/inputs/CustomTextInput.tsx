import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { ErrorText } from '@/kit/text/ErrorText';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { IconName } from '@/theme/icons/iconNames';
import {
  SMALL_BUTTON_ICON_WIDTH,
  SMALL_ICON_BUTTON_LENGTH,
  SMALL_ICON_WIDTH,
  BORDER_RADIUS,
  DISABLED_OPACITY,
  SPACING,
} from '@/theme/sizes';
import { TextField, type TextFieldProps } from './TextField';

const AUTO_COMPLETE_BY_CONTENT_TYPE = {
  username: 'username',
  password: 'current-password',
  emailAddress: 'email',
  none: 'off',
} as const;

export interface CustomTextInputProps extends Pick<
  TextFieldProps,
  'autoFocus' | 'keyboardType' | 'onSubmitEditing' | 'placeholder' | 'ref' | 'returnKeyType'
> {
  /** Current text, controlled by the parent. */
  input: string;
  setInput: (text: string) => void;
  /** Accessibility label, if the placeholder doesn't describe the field. */
  label?: string;
  leftIcon?: IconName;
  disabled?: boolean;
  isRequired?: boolean;
  /** Maximum number of characters. The user can type more, but then sees an error. */
  maxLength?: number;
  /** Returns whether the text is invalid. Replaces the `maxLength` check, but is ignored if `isRequired` is set. */
  customCheckError?: (text: string) => boolean;
  customErrorMessage?: string;
  /** For decimal numbers. Replaces commas with periods. */
  isNumbersInput?: boolean;
  secureTextEntry?: boolean;
  /** Kind of content that the system may autofill. */
  textContentType?: keyof typeof AUTO_COMPLETE_BY_CONTENT_TYPE;
}

export const CustomTextInput = ({
  input,
  setInput,
  placeholder = '',
  label = placeholder,
  leftIcon,
  disabled = false,
  isRequired = false,
  maxLength = 0,
  customCheckError,
  customErrorMessage,
  isNumbersInput = false,
  secureTextEntry = false,
  textContentType = 'none',
  returnKeyType = 'done',
  ...rest
}: CustomTextInputProps) => {
  const t = useT();
  const [isFocused, setIsFocused] = useState(false);
  const [isPasswordVisible, setIsPasswordVisible] = useState(false);
  const [hasCustomError, setHasCustomError] = useState(false);
  const [hasLengthError, setHasLengthError] = useState(false);
  const hasError = hasCustomError || hasLengthError;

  const helperTextColorRef = hasError ? 'error' : 'onSurfaceVariant';

  // Validates only changes made by the user, so that no error is shown for an invalid initial text.
  const changeText = (text: string) => {
    setInput(text);
    const isTooLong = maxLength > 0 && text.length > maxLength;
    if (isRequired) setHasLengthError(!text || isTooLong);
    else if (customCheckError) setHasCustomError(customCheckError(text));
    else {
      setHasLengthError(isTooLong);
      if (!isTooLong) setHasCustomError(false);
    }
  };

  return (
    <View style={styles.field}>
      <ThemedView
        needsOffscreenAlphaCompositing
        backgroundColorRef={disabled ? 'surfaceDisable' : 'transparentInverseSurfaceLow'}
        borderColorRef={hasError ? 'error' : isFocused ? 'outline' : 'transparentInverseSurfaceLow'}
        style={[styles.box, leftIcon && styles.withIcon, disabled && styles.disabled]}
      >
        {leftIcon && (
          <Icon
            name={leftIcon}
            colorRef={disabled ? 'onDisable' : isFocused ? 'onSurface' : 'onSurfaceVariant'}
            width={SMALL_ICON_WIDTH}
          />
        )}
        <TextField
          {...rest}
          aria-label={label}
          value={input}
          onChangeText={(text) => changeText(isNumbersInput ? text.replaceAll(',', '.') : text)}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          editable={!disabled}
          placeholder={placeholder}
          colorRef={disabled ? 'onDisable' : 'onSurface'}
          placeholderColorRef={disabled ? 'onDisable' : 'onSurfaceVariant'}
          secureTextEntry={secureTextEntry && !isPasswordVisible}
          textContentType={textContentType}
          autoComplete={AUTO_COMPLETE_BY_CONTENT_TYPE[textContentType]}
          returnKeyType={returnKeyType}
          // keeps the keyboard open while the focus moves to the next field
          submitBehavior={returnKeyType === 'next' ? 'submit' : undefined}
          inputAccessoryViewButtonLabel={t('buttons.done')} // shown above the iOS number pad, which has no return key
        />
        {hasError && (
          <SpokenLabel accessible text={t('app.error')} style={[styles.holder, styles.mark]}>
            <Icon name="Error" colorRef="error" width={SMALL_BUTTON_ICON_WIDTH} />
          </SpokenLabel>
        )}
        {secureTextEntry && (
          <View style={styles.holder}>
            <IconButton
              neutral
              small
              icon={isPasswordVisible ? 'VisibilityOff' : 'Visibility'}
              label={t(isPasswordVisible ? 'app.hideCharacters' : 'app.showCharacters')}
              onPress={() => setIsPasswordVisible(!isPasswordVisible)}
            />
          </View>
        )}
        {!!input && !hasLengthError && !secureTextEntry && (
          <View style={styles.holder}>
            <IconButton
              inField
              neutral
              small
              icon="Close"
              label={t('app.clear')}
              disabled={disabled}
              onPress={() => changeText('')}
            />
          </View>
        )}
      </ThemedView>
      <View style={styles.notes}>
        {isRequired && (
          <Body size="small" colorRef={helperTextColorRef}>
            {t('buttons.required')}
          </Body>
        )}
        {maxLength > 0 && (
          <>
            <Body size="small" colorRef={helperTextColorRef}>
              {t('textInput.maxCharacters', { max: maxLength })}
            </Body>
            <Body size="small" colorRef={helperTextColorRef}>
              {`${input.length} / ${maxLength}`}
            </Body>
          </>
        )}
        {hasCustomError && <ErrorText text={customErrorMessage ?? ''} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { width: '100%' },
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderWidth: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    height: 40,
    paddingLeft: SPACING.m + SPACING.s,
  },
  withIcon: { paddingLeft: SPACING.m },
  disabled: { opacity: DISABLED_OPACITY },
  holder: { paddingRight: SPACING.s },
  mark: { alignItems: 'center', minWidth: SMALL_ICON_BUTTON_LENGTH + SPACING.s },
  notes: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: SPACING.xxs,
    paddingHorizontal: SPACING.m,
  },
});
