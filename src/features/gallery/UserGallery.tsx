import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { resetGalleryState, upsertGallery } from '@/store/gallery/gallerySlice';
import { resetGamingState } from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { GalleryOverview } from './overview/GalleryOverview';
import { SettingsButton } from './overview/SettingsButton';

/** The gallery of whoever is signed in. */
const USER = 'user';

/** The home of the gallery tab. It lies below all pages of the tab: once it goes, what they have loaded goes too. */
export const UserGallery = () => {
  const dispatch = useAppDispatch();
  const managerSlug = useAppSelector(selectVexaloSlug);
  useEffect(() => {
    dispatch(upsertGallery({ id: USER, managerSlug }));
    return () => {
      dispatch(resetGalleryState());
      dispatch(resetGamingState());
    };
  }, [dispatch, managerSlug]);
  return (
    <MainContainer>
      <CustomStatusbar />
      <ListContainer>
        {managerSlug ? (
          <GalleryOverview id={USER} managerSlug={managerSlug} />
        ) : (
          // An account without the outside game has no cards.
          <View style={styles.settings}>
            <SettingsButton />
          </View>
        )}
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({ settings: { alignItems: 'flex-end', padding: MAIN_CONTAINER_PADDING } });
