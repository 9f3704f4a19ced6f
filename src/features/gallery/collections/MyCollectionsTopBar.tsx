import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { Title } from '@/kit/text/Title';
import { selectCollectionsPreferences } from '@/store/gallery/collections';
import { setSearchByNameEnabled, setSearchInputValue } from '@/store/gallery/collectionsPrefSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { REDUCED_MODAL_HEADER_HEIGHT, SPACING } from '@/theme/sizes';

/** Shows the title and buttons, or a search field while the user searches for a club. */
export const MyCollectionsTopBar = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const { searchByNameEnabled, searchInput } = useAppSelector(selectCollectionsPreferences);
  const setIsSearching = (isSearching: boolean) => dispatch(setSearchByNameEnabled(isSearching));
  if (searchByNameEnabled) {
    return (
      <View style={styles.bar}>
        <View style={styles.fill}>
          <SearchBar
            dynamic
            small
            onSecondary
            placeholder={t('gallery.collections.searchPlaceHolder')}
            searchInput={searchInput}
            setSearchInput={(text) => dispatch(setSearchInputValue(text))}
            closeSearch={() => setIsSearching(false)}
          />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.bar}>
      <IconButton white icon="ChevronLeft" onPress={() => goBack()} />
      <Title role="heading" colorRef="white" {...singleLineCropped} style={styles.fill}>
        {t('gallery.titles.myCollections')}
      </Title>
      <IconButton white icon="Sort" label={t('buttons.sort')} onPress={() => push('CollectionsSortOrder')} />
      <IconButton white icon="Search" label={t('buttons.search')} onPress={() => setIsSearching(true)} />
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
