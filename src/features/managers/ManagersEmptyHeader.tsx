import { StyleSheet, View } from 'react-native';
import noManagerWatchList from '@/assets/images/managers/noManagerWatchList.png';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';

/** Replaces the list of managers if the user has no enabled manager watchlist. */
export const ManagersEmptyHeader = ({ onCreate }: { onCreate: () => void }) => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.page}>
      <View style={styles.picture}>
        <Image source={noManagerWatchList} contentFit="fill" style={StyleSheet.absoluteFill} />
        <Body colorRef="white" style={styles.text}>
          {t('gwCenter.landing.noWatchlist')}
        </Body>
        <FilledButton autoWidth primary icon="Add" title={t('gwCenter.managers.createWatchlist')} onPress={onCreate} />
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, paddingTop: SPACING.l },
  picture: {
    alignItems: 'center',
    gap: SPACING.m,
    height: WIDTH_WITH_PADDING / 1.2,
    // Places the text below the podium in the picture.
    paddingTop: (184 / 343) * WIDTH_WITH_PADDING,
    width: WIDTH_WITH_PADDING,
  },
  text: { textAlign: 'center' },
});
