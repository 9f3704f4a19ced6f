import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerInfoRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { CardPictureButton } from './CardPictureButton';

const PODIUM_ORDER = [2, 1, 3];

/** The three cards that have won the most rewards, arranged like a podium. */
export const MostRewardsWon = ({ bestCards }: { bestCards: ManagerInfoRecord['best_cards'] }) => {
  const translate = useTranslate();
  const t = useT();
  return (
    <ThemedView style={styles.box}>
      <Label size="large">{t('gallery.overview.mostRewardWon')}</Label>
      {bestCards?.length ? (
        <View style={styles.podium}>
          {PODIUM_ORDER.map((place) => {
            const { card, won = 0 } = bestCards[place - 1] ?? {};
            const rewardsText = `${won} ${translate('gallery.overview.rewards', { count: won })}`;
            return (
              card && (
                <View key={place} style={styles.place}>
                  <DefaultTag label={String(place)} />
                  <CardPictureButton card={card} width={place === 1 ? 60 : 48} label={`${place}: ${rewardsText}`} />
                  <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
                    {rewardsText}
                  </Body>
                </View>
              )
            );
          })}
        </View>
      ) : (
        <SmallEmptyState icon="trophy" withMarginTop={false} text={t('gallery.overview.noPlayers')} />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.xxs,
    minHeight: 210,
    justifyContent: 'space-between',
    paddingVertical: SPACING.m,
  },
  podium: { alignItems: 'flex-end', flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  place: { alignItems: 'center', gap: SPACING.xxs },
  text: { textAlign: 'center' },
});
