import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoxQuality } from '@/constants/rewards';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { WonBoxRecord } from '@/records/gameweekRewards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { LARGE_STATS_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { getScarcityContainerDimColorRef, getScarcityOnDimContainerColorRef } from '@/theme/scarcityColors';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import { roundHalfAwayFromZero } from '@/utils/numbers';
import { getBoxScarcity, getBoxTitle } from './boxNames';
import { LootBoxIcon } from './LootBoxIcon';
import { getCurrencyValuation } from './valuations';
import { WinnerBlock } from './WinnerBlock';
import { WonCard } from './WonCard';

/** A won box with its probability, value and contents. */
export const TabBoxesItem = ({ item }: { item: WonBoxRecord }) => {
  const translate = useTranslate();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const { probability, probabilisticBundle: boxName } = item.probabilisticBundle;
  const cards = item.probabilisticBundleCards ?? [];
  const totalValue = getCurrencyValuation(currency, ...cards.map(({ cardValuation }) => cardValuation));
  const boxScarcity = getBoxScarcity(boxName);
  return (
    <WinnerBlock
      rank={item.lineup?.Rank}
      winner={item.winner}
      figures={
        <>
          <Label style={styles.figure}>
            {displayPercentOrDashes(String(roundHalfAwayFromZero(100 * probability)))}
          </Label>
          <Label style={styles.figure}>{totalValue ? formatPrice(totalValue, currency) : '-'}</Label>
        </>
      }
    >
      <Divider />
      <View style={styles.title}>
        <DefaultTag
          graphicBackgroundColorRef="transparentInverseSurfaceLow"
          graphicColorRef="onSurface"
          picture={<LootBoxIcon quality={BoxQuality.Lite} width={SMALL_ICON_WIDTH} />}
          label={getBoxTitle(boxName, translate)}
        />
      </View>
      {cards.map((wonCard, i) => (
        <Fragment key={wonCard.card.TokenId}>
          {i > 0 && <Divider />}
          <WonCard wonCard={wonCard} valuation={wonCard.cardValuation} tier={wonCard.probabilisticBundleCard.tier} />
        </Fragment>
      ))}
      {item.probabilisticBundleItems?.map(({ sentProbabilisticBundle, quantity, itemName }, i) => (
        <Fragment key={sentProbabilisticBundle}>
          {i > 0 && <Divider />}
          <View style={styles.item}>
            <DefaultTag
              graphicBackgroundColorRef={getScarcityContainerDimColorRef(boxScarcity)}
              graphicColorRef={getScarcityOnDimContainerColorRef(boxScarcity)}
              label={`${quantity}x ${itemName}`}
            />
            <Label colorRef="onSurfaceVariant">-</Label>
          </View>
        </Fragment>
      ))}
    </WinnerBlock>
  );
};

const styles = StyleSheet.create({
  figure: { textAlign: 'center', width: LARGE_STATS_COLUMN_WIDTH },
  title: { flexDirection: 'row' },
  item: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingVertical: SPACING.xxs },
});
