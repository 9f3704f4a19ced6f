import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { areScreensRemounting } from '@/platform/navigation';
import { resetGalleryState, upsertGallery } from '@/store/gallery/gallerySlice';
import { resetGamingState } from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { GalleryOverview } from './overview/GalleryOverview';
import { SettingsButton } from './overview/SettingsButton';

const USER_GALLERY_ID = 'user';

/**
 * Root screen of the gallery tab. Resets `gallerySlice` and `gamingSlice` when it unmounts, because the tab's other
 * screens are then closed too.
 */
export const UserGallery = () => {
  const dispatch = useAppDispatch();
  const managerSlug = useAppSelector(selectVexaloSlug);
  useEffect(() => {
    dispatch(upsertGallery({ id: USER_GALLERY_ID, managerSlug }));
    return () => {
      if (areScreensRemounting()) return;
      dispatch(resetGalleryState());
      dispatch(resetGamingState());
    };
  }, [dispatch, managerSlug]);
  return (
    <MainContainer>
      <CustomStatusbar />
      <ListContainer>
        {managerSlug ? (
          <GalleryOverview id={USER_GALLERY_ID} managerSlug={managerSlug} />
        ) : (
          // Without a Vexalo profile, the user has no cards, so only the settings can be opened.
          <View style={styles.settings}>
            <SettingsButton />
          </View>
        )}
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({ settings: { alignItems: 'flex-end', padding: MAIN_CONTAINER_PADDING } });
