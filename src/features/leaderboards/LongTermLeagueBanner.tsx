import { StyleSheet, View } from 'react-native';
import trophy from '@/assets/images/leaderboards/trophy.png';
import { useT } from '@/hooks/useT';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { useOpenLongTermLeaderboards } from './useOpenLongTermLeaderboards';

export const LONG_TERM_LEAGUE_BANNER_HEIGHT = 56;

/** Banner that links to the month-long league that the tournament counts toward. */
export const LongTermLeagueBanner = ({ leagueId }: { leagueId: string }) => {
  const t = useT();
  const openLeaderboard = useOpenLongTermLeaderboards();
  const ownSlug = useAppSelector(selectVexaloSlug) ?? '';
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.banner}>
      <View style={styles.watermark}>
        <WhiteWatermark opacity={0.08} />
      </View>
      <Image source={trophy} style={styles.trophy} />
      <View style={styles.title}>
        <Title size="small" colorRef="white" {...singleLine}>
          {t('gwCenter.lineups.monthLongCompetition')}
        </Title>
      </View>
      <PullDownButton
        small
        navigateIcon
        neutralOpaqueBackground
        label={t('buttons.view')}
        onPress={() => openLeaderboard(ownSlug, leagueId)}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    height: LONG_TERM_LEAGUE_BANNER_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: SPACING.l,
  },
  watermark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  trophy: { height: LONG_TERM_LEAGUE_BANNER_HEIGHT, position: 'absolute', right: 0, width: 210 },
  title: { flexShrink: 1 },
});
