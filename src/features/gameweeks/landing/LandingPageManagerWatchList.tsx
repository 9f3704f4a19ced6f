import { StyleSheet, View } from 'react-native';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { Currencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { Spoken } from '@/kit/text/Spoken';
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
  const translate = useTranslate();
  const format = useGlobalEthToCurrencyFormatter();
  const currency = useAppSelector(selectMainCurrency);
  const { rank = 0, manager, rewards } = item;
  const cards = SCARCITY_COLUMNS.map((scarcity) => {
    const won = rewards?.[scarcity];
    return { scarcity, count: won?.total ?? won?.tiers?.reduce((sum, tier) => sum + tier, 0) ?? 0 };
  });
  // What an answer of all tournaments leaves out is nothing won.
  const isTold = useAppSelector(selectIsWholeGameweekShown);
  const ethEarned = item.ethEarned ?? (isTold ? 0 : undefined);
  const money = ethEarned === undefined ? '' : format(ethEarned, currency, currency === Currencies.eth ? 3 : 0, 0);
  const boxes = isTold || item.probabilisticBundleRewards ? getRewardsBoxesTotal(item) : undefined;
  const cardsWon = cards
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
        {/* His picture says it too. */}
        <Label aria-hidden style={styles.name} {...singleLineCropped}>
          {manager?.Nickname}
        </Label>
      </View>
      <Spoken
        accessible
        text={[...cardsWon, money, boxes && translate('app.boxes', { count: boxes })].filter(Boolean).join(', ')}
      >
        <ManagerColumns
          cards={cards.map(({ scarcity, count }) => (
            <Figure key={scarcity} value={count} />
          ))}
          money={<Figure value={ethEarned} text={money} />}
          boxes={<Figure value={boxes} />}
        />
      </Spoken>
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
