import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { ErrorText } from '@/kit/text/ErrorText';
import { Spoken } from '@/kit/text/Spoken';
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

const AUTO_COMPLETE = {
  username: 'username',
  password: 'current-password',
  emailAddress: 'email',
  none: 'off',
} as const;

export interface CustomTextInputProps extends Pick<
  TextFieldProps,
  'autoFocus' | 'keyboardType' | 'onSubmitEditing' | 'placeholder' | 'ref' | 'returnKeyType'
> {
  /** The caller keeps the text. */
  input: string;
  setInput: (text: string) => void;
  /** What screen readers call the field, where the placeholder doesn't say it. */
  label?: string;
  leftIcon?: IconName;
  disabled?: boolean;
  isRequired?: boolean;
  /** The manager can type on, and sees the error. */
  maxLength?: number;
  /** Whether a text is wrong. */
  customCheckError?: (text: string) => boolean;
  customErrorMessage?: string;
  /** Every comma becomes a point. */
  isNumbersInput?: boolean;
  secureTextEntry?: boolean;
  /** What the phone may fill in. */
  textContentType?: keyof typeof AUTO_COMPLETE;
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
  const write = useWrite();
  const [isFocused, setIsFocused] = useState(false);
  const [isTextShown, setIsTextShown] = useState(false);
  const [hasCustomError, setHasCustomError] = useState(false);
  const [hasLimitError, setHasLimitError] = useState(false);
  const hasError = hasCustomError || hasLimitError;

  const noteColorRef = hasError ? 'error' : 'onSurfaceVariant';

  // Only what the manager does is checked: a text that was there before stays without a mark.
  const change = (text: string) => {
    setInput(text);
    const isTooLong = maxLength > 0 && text.length > maxLength;
    if (isRequired) setHasLimitError(!text || isTooLong);
    else if (customCheckError) setHasCustomError(customCheckError(text));
    else {
      setHasLimitError(isTooLong);
      if (!isTooLong) setHasCustomError(false);
    }
  };

  return (
    <View style={styles.field}>
      <ThemedView
        backgroundColorRef={disabled ? 'surfaceDisable' : 'transparentInverseSurfaceLow'}
        borderColorRef={hasError ? 'error' : isFocused ? 'outline' : 'transparentInverseSurfaceLow'}
        style={[styles.box, disabled && styles.disabled]}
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
          onChangeText={(text) => change(isNumbersInput ? text.replaceAll(',', '.') : text)}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          editable={!disabled}
          placeholder={placeholder}
          colorRef={disabled ? 'onDisable' : 'onSurface'}
          placeholderColorRef={disabled ? 'onDisable' : 'onSurfaceVariant'}
          secureTextEntry={secureTextEntry && !isTextShown}
          textContentType={textContentType}
          autoComplete={AUTO_COMPLETE[textContentType]}
          returnKeyType={returnKeyType}
          submitBehavior={returnKeyType === 'next' ? 'submit' : undefined} // else the keyboard goes away in between
          inputAccessoryViewButtonLabel={write('buttons.done')} // above an iPhone's number keys, which lack a return key
        />
        {hasError && (
          <Spoken accessible text={write('app.error')} style={[styles.holder, styles.mark]}>
            <Icon name="Error" colorRef="error" width={SMALL_BUTTON_ICON_WIDTH} />
          </Spoken>
        )}
        {secureTextEntry && (
          <View style={styles.holder}>
            <IconButton
              neutral
              small
              icon={isTextShown ? 'VisibilityOff' : 'Visibility'}
              label={write(isTextShown ? 'app.hideCharacters' : 'app.showCharacters')}
              onPress={() => setIsTextShown(!isTextShown)}
            />
          </View>
        )}
        {!!input && !hasLimitError && !secureTextEntry && (
          <View style={styles.holder}>
            <IconButton
              inField
              neutral
              small
              icon="Close"
              label={write('app.clear')}
              disabled={disabled}
              onPress={() => change('')}
            />
          </View>
        )}
      </ThemedView>
      <View style={styles.notes}>
        {isRequired && (
          <Body size="small" colorRef={noteColorRef}>
            {write('buttons.required')}
          </Body>
        )}
        {maxLength > 0 && (
          <>
            <Body size="small" colorRef={noteColorRef}>
              {write('textInput.maxCharacters', { max: maxLength })}
            </Body>
            <Body size="small" colorRef={noteColorRef}>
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
    paddingLeft: SPACING.m,
  },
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
