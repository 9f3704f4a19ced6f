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
import { getPercent, roundAway } from '@/utils/numbers';
import { upperFirst } from '@/utils/upperFirst';

/** How good a reward is, and how good the lineup was. */
export const CardRewardRankValue = ({ reward }: { reward: GamingRewardCardRecord }) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const { tier, lineup, total_lineups_for_division: lineups } = reward;
  // The first place in the pool is 0, which the server leaves out. One that it doesn't know came as null.
  const place = 'pool_position' in reward ? (reward.pool_position ?? Number.NaN) : 0;
  const figures = [
    [translate('card.cardRewards.tier'), String(tier ?? 0)],
    [translate('card.cardRewards.placeInPool'), displayPercentOrDashes(String(roundAway(place)))],
    [
      translate('gallery.stats.rankInDiv'),
      lineup?.Rank && lineups ? `${localizeNumber(getPercent(lineup.Rank, lineups), 1)}%` : '---',
    ],
  ] as const;
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.row}>
      {figures.map(([title, figure], i) => (
        <Fragment key={title}>
          {i > 0 && <Divider height="60%" />}
          <View style={styles.column}>
            <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
              {upperFirst(title)}
            </Label>
            <Title size="small" {...singleLine}>
              {figure}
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
