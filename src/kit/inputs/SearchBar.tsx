import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type BlurEvent, type TextInput } from 'react-native';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isAndroid, isBrowser } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { TextField, type TextFieldProps } from './TextField';

export const SEARCH_BAR_CONTAINER_HEIGHT = 42;
const SMALL_SEARCH_BAR_HEIGHT = 36;

export interface SearchBarProps extends Pick<TextFieldProps, 'onSubmitEditing' | 'placeholder' | 'returnKeyType'> {
  setSearchInput: (text: string) => void;
  searchInput?: string;
  /** Selects the search text from the store, if it isn't passed as `searchInput`. */
  searchInputSelector?: (state: RootState) => string;
  /**
   * For a search bar that is only shown while searching. It is focused on mount, and has a back button that calls
   * `closeSearch`.
   */
  dynamic?: boolean;
  closeSearch?: () => void;
  triggerSearch?: () => void;
  onClearInput?: () => void;
  autofocus?: boolean;
  /** Adapts the colors to a header in the brand color. */
  onSecondary?: boolean;
  small?: boolean;
}

const selectEmptyInput = () => '';

export const SearchBar = ({
  setSearchInput,
  searchInputSelector = selectEmptyInput,
  placeholder: customPlaceholder,
  dynamic = false,
  closeSearch,
  triggerSearch,
  onClearInput,
  returnKeyType = 'done',
  autofocus = false,
  onSecondary = false,
  small = false,
  ...rest
}: SearchBarProps) => {
  const t = useT();
  const placeholder = customPlaceholder ?? t('filters.searchPlayer');
  const storedInput = useAppSelector(searchInputSelector);
  const input = rest.searchInput ?? storedInput;
  const [isFocused, setIsFocused] = useState(false);
  const fieldRef = useRef<TextInput>(null);

  // When a focused field is removed, Android focuses another field, even an invisible one, and keeps the keyboard open.
  // Blurring the field first closes the keyboard.
  useLayoutEffect(() => {
    const { current } = fieldRef;
    return isAndroid ? () => current?.blur() : undefined;
  }, []);

  const handleBlur = ({ nativeEvent }: BlurEvent) => {
    // In browsers, clicking another element first blurs the field. Closing the search now could remove that element
    // before it receives the click.
    const isBlurredByClick = 'relatedTarget' in nativeEvent && !!nativeEvent.relatedTarget;
    if (!input && !isBlurredByClick) closeSearch?.();
    setIsFocused(false);
  };
  const clearInput = () => {
    setSearchInput('');
    onClearInput?.();
  };
  // In browsers, clicking the magnifier blurs the field first, so `isFocused` is already `false` when the click is
  // handled.
  const shouldSearch = !!input && (isFocused || isBrowser);
  const handleMagnifierPress = () => {
    const action = shouldSearch ? triggerSearch : closeSearch;
    action?.();
    if (!action || !input) fieldRef.current?.focus();
  };
  const buttonColorProps = onSecondary ? { white: true } : isFocused ? { neutral: true } : { dim: true };
  return (
    <ThemedView
      backgroundColorRef={onSecondary ? 'transparentSurfaceContainerLow' : 'surfaceContainer'}
      borderColorRef={!isFocused ? 'transparent' : onSecondary ? 'onSecondaryFixed' : 'outline'}
      style={[styles.pill, small && styles.small]}
    >
      {dynamic ? (
        <IconButton
          {...buttonColorProps}
          small={small}
          icon={isFocused || !input ? 'ChevronLeft' : 'Search'}
          label={t('app.back')}
          onPress={closeSearch}
        />
      ) : (
        <IconButton {...buttonColorProps} small={small} icon="Search" onPress={handleMagnifierPress} />
      )}
      <TextField
        ref={fieldRef}
        role="searchbox"
        aria-label={placeholder || t('buttons.search')}
        placeholder={placeholder}
        value={input}
        onChangeText={setSearchInput}
        onFocus={() => setIsFocused(true)}
        onBlur={handleBlur}
        onSubmitEditing={rest.onSubmitEditing}
        returnKeyType={returnKeyType}
        autoFocus={autofocus || dynamic}
        textContentType="none"
        colorRef={onSecondary ? 'onSecondaryFixed' : 'onSurface'}
        placeholderColorRef={onSecondary ? 'onSecondaryFixed' : 'onSurfaceVariant'}
      />
      {!!input && (
        <View style={styles.clear}>
          <IconButton
            inField
            small
            white={onSecondary}
            neutral={!onSecondary}
            icon="Close"
            label={t('app.clear')}
            onPress={clearInput}
          />
        </View>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderWidth: 1,
    flexDirection: 'row',
    height: SEARCH_BAR_CONTAINER_HEIGHT,
    width: '100%',
  },
  small: { height: SMALL_SEARCH_BAR_HEIGHT },
  clear: { paddingRight: SPACING.s },
});
