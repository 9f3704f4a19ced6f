import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type BlurEvent, type TextInput } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isAndroid, isBrowser } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { TextField, type TextFieldProps } from './TextField';

export const SEARCH_BAR_CONTAINER_HEIGHT = 42;
const SMALL_HEIGHT = 36;

export interface SearchBarProps extends Pick<TextFieldProps, 'onSubmitEditing' | 'placeholder' | 'returnKeyType'> {
  setSearchInput: (text: string) => void;
  searchInput?: string;
  /** Where the text is kept in the store. */
  searchInputSelector?: (state: RootState) => string;
  /** A search mode that one enters and leaves: the field takes the focus, and its first button closes it. */
  dynamic?: boolean;
  closeSearch?: () => void;
  triggerSearch?: () => void;
  onClearInput?: () => void;
  autofocus?: boolean;
  /** It lies on a header in the brand's colour. */
  onSecondary?: boolean;
  small?: boolean;
}

const empty = () => '';

export const SearchBar = ({
  setSearchInput,
  searchInputSelector = empty,
  placeholder: ownPlaceholder,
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
  const write = useWrite();
  const placeholder = ownPlaceholder ?? write('filters.searchPlayer');
  const storedInput = useAppSelector(searchInputSelector);
  const input = rest.searchInput ?? storedInput;
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);

  // Android gives the focus of a field that goes to any other one, also out of sight, and its keyboard stays.
  useLayoutEffect(() => {
    const { current } = field;
    return isAndroid ? () => current?.blur() : undefined;
  }, []);

  const leave = ({ nativeEvent }: BlurEvent) => {
    // In browsers a press first takes the focus. What closed here would be gone before the press ends.
    const isPress = 'relatedTarget' in nativeEvent && !!nativeEvent.relatedTarget;
    if (!input && !isPress) closeSearch?.();
    setIsFocused(false);
  };
  const clear = () => {
    setSearchInput('');
    onClearInput?.();
  };
  // In browsers the press on the magnifier has just taken the focus.
  const isTyping = !!input && (isFocused || isBrowser);
  const pressMagnifier = () => {
    const act = isTyping ? triggerSearch : closeSearch;
    act?.();
    if (!act || !input) field.current?.focus();
  };
  const buttonColor = onSecondary ? { white: true } : isFocused ? { neutral: true } : { dim: true };
  return (
    <ThemedView
      backgroundColorRef={onSecondary ? 'transparentSurfaceContainerLow' : 'surfaceContainer'}
      borderColorRef={!isFocused ? 'transparent' : onSecondary ? 'onSecondaryFixed' : 'outline'}
      style={[styles.pill, small && styles.small]}
    >
      {dynamic ? (
        <IconButton
          {...buttonColor}
          small={small}
          icon={isFocused || !input ? 'ChevronLeft' : 'Search'}
          label={write('app.back')}
          onPress={closeSearch}
        />
      ) : (
        <IconButton {...buttonColor} small={small} icon="Search" onPress={pressMagnifier} />
      )}
      <TextField
        ref={field}
        role="searchbox"
        aria-label={placeholder || write('buttons.search')}
        placeholder={placeholder}
        value={input}
        onChangeText={setSearchInput}
        onFocus={() => setIsFocused(true)}
        onBlur={leave}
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
            label={write('app.clear')}
            onPress={clear}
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
  small: { height: SMALL_HEIGHT },
  clear: { paddingRight: SPACING.s },
});
