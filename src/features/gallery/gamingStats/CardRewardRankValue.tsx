import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getPercent, roundHalfAwayFromZero } from '@/utils/numbers';
import { upperFirst } from '@/utils/upperFirst';

/** Tier and pool position of a reward, and the division rank of the lineup that won it. */
export const CardRewardRankValue = ({ reward }: { reward: GamingRewardCardRecord }) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const { tier, lineup, total_lineups_for_division: lineupCount } = reward;
  // The server omits `pool_position` for first place, which is position 0. It sends an unknown position as `null`,
  // which arrives here as `undefined`.
  const poolPosition = 'pool_position' in reward ? (reward.pool_position ?? Number.NaN) : 0;
  const stats = [
    [translate('card.cardRewards.tier'), String(tier ?? 0)],
    [translate('card.cardRewards.placeInPool'), displayPercentOrDashes(String(roundHalfAwayFromZero(poolPosition)))],
    [
      translate('gallery.stats.rankInDiv'),
      lineup?.Rank && lineupCount ? `${localizeNumber(getPercent(lineup.Rank, lineupCount), 1)}%` : '---',
    ],
  ] as const;
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.row}>
      {stats.map(([title, value], index) => (
        <Fragment key={title}>
          {index > 0 && <Divider height="60%" />}
          <View style={styles.column}>
            <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
              {upperFirst(title)}
            </Label>
            <Title size="small" {...singleLine}>
              {value}
            </Title>
          </View>
        </Fragment>
      ))}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', borderRadius: BORDER_RADIUS['extra-small'], flexDirection: 'row', height: 64 },
  column: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
