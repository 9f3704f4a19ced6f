import { useEffect, useState, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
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

/** Search bar of the scout screen. While it is open, the results cover the whole screen. */
export const SearchPlayer = ({ searchInputRef }: { searchInputRef: RefObject<TextInput | null> }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const translate = useTranslate();
  const t = useT();
  const searchText = useAppSelector(selectPlayerFinderInputValue);
  const isOpen = useAppSelector(selectPlayerFinderAutocompleteMode);
  const [isFocused, setIsFocused] = useState(false);
  // Closing the search also hides the keyboard.
  useEffect(() => {
    if (!isOpen) searchInputRef.current?.blur();
  }, [isOpen, searchInputRef]);

  const openSearch = () => {
    setIsFocused(true);
    dispatch(openAutocomplete());
  };
  const updateSearchText = (newText: string) => {
    dispatch(setSearchInputValue(newText));
    dispatch(debouncedGetSearchPlayerWithAutocomplete());
  };
  const closeSearch = () => {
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
        <IconButton white icon="ChevronLeft" onPress={closeSearch} />
      ) : (
        <IconButton white icon="Search" onPress={() => searchInputRef.current?.focus()} />
      )}
      <TextField
        semiBold
        ref={searchInputRef}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        value={searchText}
        onChangeText={updateSearchText}
        onFocus={openSearch}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={() => void dispatch(searchPlayerByName())}
        returnKeyType="search"
        textContentType="none"
        colorRef="white"
        placeholderColorRef="white"
      />
      {!!searchText && (
        <IconButton
          inField
          white
          icon="Close"
          label={t('app.clear')}
          closed={['right']}
          onPress={() => dispatch(resetPlayerFinder())}
        />
      )}
      <Divider colorRef="secondaryFixed" height="100%" />
      <View>
        <IconButton
          white
          icon="Tune"
          label={t('filters.filters')}
          closed={['left']}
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
