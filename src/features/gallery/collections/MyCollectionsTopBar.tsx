import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { Title } from '@/kit/text/Title';
import { selectCollectionsPreferences } from '@/store/gallery/collections';
import { setSearchByNameEnabled, setSearchInputValue } from '@/store/gallery/collectionsPrefSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { REDUCED_MODAL_HEADER_HEIGHT, SPACING } from '@/theme/sizes';

/** The title, or the search for a club in its place. */
export const MyCollectionsTopBar = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const { searchByNameEnabled, searchInput } = useAppSelector(selectCollectionsPreferences);
  const setSearching = (isOn: boolean) => dispatch(setSearchByNameEnabled(isOn));
  if (searchByNameEnabled) {
    return (
      <View style={styles.bar}>
        <View style={styles.fill}>
          <SearchBar
            dynamic
            small
            onSecondary
            placeholder={write('gallery.collections.searchPlaceHolder')}
            searchInput={searchInput}
            setSearchInput={(text) => dispatch(setSearchInputValue(text))}
            closeSearch={() => setSearching(false)}
          />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.bar}>
      <IconButton white icon="ChevronLeft" onPress={() => goBack()} />
      <Title role="heading" colorRef="white" {...singleLineCropped} style={styles.fill}>
        {write('gallery.titles.myCollections')}
      </Title>
      <IconButton white icon="Sort" label={write('buttons.sort')} onPress={() => push('CollectionsSortOrder')} />
      <IconButton white icon="Search" label={write('buttons.search')} onPress={() => setSearching(true)} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xxs,
    minHeight: REDUCED_MODAL_HEADER_HEIGHT,
    paddingHorizontal: SPACING.s,
  },
  fill: { flex: 1 },
});
