import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import treasure from '@/assets/images/rewards/treasure.png';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { selectLandingPageSentRewardsStats } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { DISABLED_BUTTON_OPACITY, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Tile that links to the gameweek's rewards and shows how many cards and boxes all managers have won. */
export const GameweekRewardsLink = () => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const { totalCards = 0, totalBoxes = 0 } = useAppSelector(selectLandingPageSentRewardsStats) ?? {};
  const isPending = !totalCards && !totalBoxes;
  const colorRef = isPending ? 'onDisable' : 'white';
  const text = isPending
    ? t('gwCenter.emptyStates.dataPending')
    : `${totalCards} ${translate('gwCenter.landing.rewardsDistributed')} ${totalBoxes} ${translate('gwCenter.landing.boxesDistributed')}`;
  return (
    <ThemedPressableAnimatedOpacity
      role="link"
      disabled={isPending}
      onPress={() => push('GameweekCenterRewards')}
      viewStyle={[styles.tile, isPending && styles.pending]}
    >
      {isPending ? (
        <ThemedView backgroundColorRef="surfaceDisable" style={StyleSheet.absoluteFill} />
      ) : (
        <LinearGradient
          colors={['#008F97', '#005E78']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Image source={treasure} style={styles.treasure} />
      <View style={styles.title}>
        <Title size="small" colorRef={colorRef}>
          {t('gwCenter.landing.rewards')}
        </Title>
        <Icon name={isPending ? 'HourGlass' : 'ChevronRight'} colorRef={colorRef} />
      </View>
      <Body size="small" colorRef={colorRef}>
        {text}
      </Body>
    </ThemedPressableAnimatedOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, overflow: 'hidden', padding: SPACING.l },
  pending: { opacity: DISABLED_BUTTON_OPACITY },
  treasure: { bottom: 0, height: 83, position: 'absolute', right: 0, width: 106 },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
