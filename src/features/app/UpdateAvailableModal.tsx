import { StyleSheet, View } from 'react-native';
import updateAvailable from '@/assets/images/updateAvailable.png';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { goToExternalLink } from '@/platform/externalLinks';
import { Image } from '@/platform/image';
import { isIos } from '@/platform/operatingSystem';
import { STORE_LINK } from '@/platform/storePage';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Asks the user to update the app. Stays open while they visit the app store. */
export const UpdateAvailableModal = () => {
  const t = useT();
  const goBack = useGoBack();
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={t('gwCenter.landing.updateAppModal.title')} closeBottomSheet={close} />
      <View style={styles.content}>
        <Body>{t('gwCenter.landing.updateAppModal.subTitle')}</Body>
        <Image source={updateAvailable} contentFit="cover" style={styles.picture} />
        <FilledButton
          primary
          title={t(isIos ? 'openStore.ios' : 'openStore.android')}
          onPress={() => void goToExternalLink(STORE_LINK)}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.l, padding: MAIN_CONTAINER_PADDING },
  picture: { borderRadius: BORDER_RADIUS.medium, height: WIDTH_WITH_PADDING / 1.165, width: '100%' },
});
