import { StyleSheet, View } from 'react-native';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { Currencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerPerformanceRecord } from '@/records/results';
import { selectIsWholeGameweekShown } from '@/store/results/managersSelectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRewardsBoxesTotal } from '@/utils/rewardBoxes';
import { ManagerRewardColumns } from './ManagerRewardColumns';

export const SCARCITY_COLUMNS = [
  UppercaseScarcities.Limited,
  UppercaseScarcities.Rare,
  UppercaseScarcities.SuperRare,
  UppercaseScarcities.Unique,
];

/**
 * A manager's winnings in one column. Empty if the value is unknown, because the response for a single tournament
 * contains neither money nor boxes.
 */
const RewardValue = ({ value, text = String(value ?? '') }: { value?: number; text?: string }) => (
  <Label colorRef={value ? 'onSurface' : 'surfaceDisable'} {...singleLine}>
    {text}
  </Label>
);

/** Row with a manager from the watchlist and their rewards in the gameweek. */
export const LandingPageManagerWatchList = ({ item }: { item: Partial<ManagerPerformanceRecord> }) => {
  const translate = useTranslate();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const currency = useAppSelector(selectMainCurrency);
  const { rank = 0, manager, rewards } = item;
  const cardCounts = SCARCITY_COLUMNS.map((scarcity) => {
    const cardRewards = rewards?.[scarcity];
    return { scarcity, count: cardRewards?.total ?? cardRewards?.tiers?.reduce((sum, tier) => sum + tier, 0) ?? 0 };
  });
  // If the response covers all tournaments, missing rewards mean that nothing was won.
  const coversAllTournaments = useAppSelector(selectIsWholeGameweekShown);
  const ethEarned = item.ethEarned ?? (coversAllTournaments ? 0 : undefined);
  const moneyText =
    ethEarned === undefined ? '' : formatEth(ethEarned, currency, currency === Currencies.eth ? 3 : 0, 0);
  const boxCount = coversAllTournaments || item.probabilisticBundleRewards ? getRewardsBoxesTotal(item) : undefined;
  const cardsWon = cardCounts
    .filter(({ count }) => count > 0)
    .map(({ scarcity, count }) => translate('app.cards', { count, scarcity: translate(`scarcities.${scarcity}`) }));
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.row}>
      <View style={styles.manager}>
        <RankAndAvatar
          rank={rank}
          pictureUrl={manager?.PictureUrl}
          slug={manager?.Slug ?? ''}
          nickname={manager?.Nickname}
        />
        {/* Screen readers already read the name with the avatar. */}
        <Label aria-hidden style={styles.name} {...singleLineCropped}>
          {manager?.Nickname}
        </Label>
      </View>
      <SpokenLabel
        accessible
        text={[...cardsWon, moneyText, boxCount && translate('app.boxes', { count: boxCount })]
          .filter(Boolean)
          .join(', ')}
      >
        <ManagerRewardColumns
          cards={cardCounts.map(({ scarcity, count }) => (
            <RewardValue key={scarcity} value={count} />
          ))}
          money={<RewardValue value={ethEarned} text={moneyText} />}
          boxes={<RewardValue value={boxCount} />}
        />
      </SpokenLabel>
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
