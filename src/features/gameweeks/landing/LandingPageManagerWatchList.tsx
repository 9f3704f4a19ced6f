import { StyleSheet, View } from 'react-native';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { Currencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerPerformanceRecord } from '@/records/results';
import { selectIsWholeGameweekShown } from '@/store/results/managersSelectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRewardsBoxesTotal } from '@/utils/rewardBoxes';
import { ManagerColumns } from './ManagerColumns';

export const SCARCITY_COLUMNS = [
  UppercaseScarcities.Limited,
  UppercaseScarcities.Rare,
  UppercaseScarcities.SuperRare,
  UppercaseScarcities.Unique,
];

/** Empty where the answer doesn't tell it: that of one tournament alone has neither money nor boxes. */
const Figure = ({ value, text = String(value ?? '') }: { value?: number; text?: string }) => (
  <Label colorRef={value ? 'onSurface' : 'surfaceDisable'} {...singleLine}>
    {text}
  </Label>
);

/** A manager of the watchlist, and what he has won in the gameweek. */
export const LandingPageManagerWatchList = ({ item }: { item: Partial<ManagerPerformanceRecord> }) => {
  const format = useGlobalEthToCurrencyFormatter();
  const currency = useAppSelector(selectMainCurrency);
  const { rank = 0, manager, rewards } = item;
  // What an answer of all tournaments leaves out is nothing won.
  const isTold = useAppSelector(selectIsWholeGameweekShown);
  const ethEarned = item.ethEarned ?? (isTold ? 0 : undefined);
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.row}>
      <View style={styles.manager}>
        <RankAndAvatar
          rank={rank}
          pictureUrl={manager?.PictureUrl}
          slug={manager?.Slug ?? ''}
          nickname={manager?.Nickname}
        />
        <Label style={styles.name} {...singleLineCropped}>
          {manager?.Nickname}
        </Label>
      </View>
      <ManagerColumns
        cards={SCARCITY_COLUMNS.map((scarcity) => {
          const won = rewards?.[scarcity];
          const value = won?.total ?? won?.tiers?.reduce((sum, cards) => sum + cards, 0) ?? 0;
          return <Figure key={scarcity} value={value} />;
        })}
        money={
          <Figure
            value={ethEarned}
            text={ethEarned === undefined ? '' : format(ethEarned, currency, currency === Currencies.eth ? 3 : 0, 0)}
          />
        }
        boxes={<Figure value={isTold || item.probabilisticBundleRewards ? getRewardsBoxesTotal(item) : undefined} />}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: 58,
    paddingHorizontal: SPACING.xs,
  },
  manager: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s },
  name: { flex: 1 },
});
