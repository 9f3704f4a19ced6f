import { useEffect, useState, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { SEARCH_BAR_CONTAINER_HEIGHT } from '@/kit/inputs/SearchBar';
import { TextField } from '@/kit/inputs/TextField';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayerFinderActiveFiltersCount } from '@/store/scouting/finderFilters';
import {
  debouncedGetSearchPlayerWithAutocomplete,
  leaveAutocomplete,
  openAutocomplete,
  searchPlayerByName,
} from '@/store/scouting/finderOperations';
import { resetPlayerFinder, setSearchInputValue } from '@/store/scouting/playerFinderSlice';
import { selectPlayerFinderAutocompleteMode, selectPlayerFinderInputValue } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';

/** The scout screen's search bar. While it is open, what it finds lies over the whole screen. */
export const SearchPlayer = ({ searchInputRef }: { searchInputRef: RefObject<TextInput | null> }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const translate = useTranslate();
  const write = useWrite();
  const text = useAppSelector(selectPlayerFinderInputValue);
  const isOpen = useAppSelector(selectPlayerFinderAutocompleteMode);
  const [isFocused, setIsFocused] = useState(false);
  // Whoever closes the search means the keyboard too.
  useEffect(() => {
    if (!isOpen) searchInputRef.current?.blur();
  }, [isOpen, searchInputRef]);

  const focus = () => {
    setIsFocused(true);
    dispatch(openAutocomplete());
  };
  const search = (typed: string) => {
    dispatch(setSearchInputValue(typed));
    dispatch(debouncedGetSearchPlayerWithAutocomplete());
  };
  const close = () => {
    dispatch(leaveAutocomplete());
    dispatch(setSearchInputValue(''));
  };
  const placeholder = capitalize(translate('scout.searchForAPlayer'));
  return (
    <ThemedView
      backgroundColorRef="transparentSurfaceContainerLow"
      borderColorRef={isFocused ? 'onSecondaryFixed' : 'secondaryFixed'}
      style={styles.bar}
    >
      {isOpen ? (
        <IconButton white icon="ChevronLeft" onPress={close} />
      ) : (
        <IconButton white icon="Search" onPress={() => searchInputRef.current?.focus()} />
      )}
      <TextField
        ref={searchInputRef}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        value={text}
        onChangeText={search}
        onFocus={focus}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={() => void dispatch(searchPlayerByName())}
        returnKeyType="search"
        textContentType="none"
        colorRef="white"
        placeholderColorRef="white"
      />
      {!!text && (
        <IconButton
          inField
          white
          icon="Close"
          label={write('app.clear')}
          onPress={() => dispatch(resetPlayerFinder())}
        />
      )}
      <Divider colorRef="secondaryFixed" height="100%" />
      <View>
        <IconButton
          white
          icon="Tune"
          label={write('filters.filters')}
          notificationCountSelector={selectPlayerFinderActiveFiltersCount}
          onPress={() => push('PlayerFinderFiltersModal')}
        />
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderWidth: 1,
    flexDirection: 'row',
    height: SEARCH_BAR_CONTAINER_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
});
