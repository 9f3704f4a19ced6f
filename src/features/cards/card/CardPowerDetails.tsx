import { StyleSheet, View } from 'react-native';
import { useDisplayableBonus } from '@/hooks/useDisplayableBonus';
import { useGetDisplayableBonusFromPercent } from '@/hooks/useGetDisplayableBonusFromPercent';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayDefinedPercentOrDash } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardPowerFiguresRecord } from '@/records/cards';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** A card's total power, and its bonuses except for the scarcity bonus. */
export const CardPowerDetails = ({ cardPower }: { cardPower: CardPowerFiguresRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const getPercentage = useGetDisplayableBonusFromPercent();
  const power = useDisplayableBonus(String(cardPower.power ?? 0));
  const bonuses = [
    [t('card.newSeason'), cardPower.season],
    [translate('card.xp').toUpperCase(), cardPower.xp],
    [t('card.collection'), cardPower.collection],
  ] as const;
  return (
    <View style={styles.section}>
      <ScreenSectionTitle label={t('market.cardPowerDetails')} />
      <ThemedView style={styles.tile}>
        <ThemedView
          backgroundColorRef="transparent"
          borderColorRef="outlineVariant"
          style={[styles.line, styles.title]}
        >
          <Body size="small" colorRef="onSurfaceVariant">
            {t('card.power')}
          </Body>
          <Label size="large">{power}</Label>
        </ThemedView>
        <View style={styles.parts}>
          {bonuses.map(([label, percentage]) => (
            <View key={label} style={styles.line}>
              <Body size="small" colorRef="onSurfaceVariant">
                {label}
              </Body>
              <Label>{displayDefinedPercentOrDash(getPercentage(String(percentage ?? 0)))}</Label>
            </View>
          ))}
        </View>
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: SPACING.m },
  tile: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, padding: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: { borderBottomWidth: 1, paddingBottom: SPACING.xs },
  parts: { gap: SPACING.s },
});
