import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rarities } from '@/constants/scarcities';
import { useTranslate } from '@/hooks/useTranslate';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { DotIndicator } from '@/kit/icons/DotIndicator';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { LineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { singleLine } from '@/theme/fonts';
import { getRarityColorRef } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';

/**
 * Rarities grouped by color, in display order. A group's lineups are counted together under the name of its first
 * rarity.
 */
const RARITIES_ORDER_BY_COLOR: readonly (readonly [Rarities, ...Rarities[]])[] = [
  [Rarities.Common],
  [Rarities.Limited],
  [Rarities.Rare, Rarities.RarePro],
  [Rarities.SuperRare],
  [Rarities.Unique],
  [Rarities.Mix],
];

export const groupLineupsByRarity = (lineups: readonly Pick<LineupBuilderLineupRecord, 'competition'>[]) =>
  RARITIES_ORDER_BY_COLOR.map((group) => ({
    rarity: group[0],
    count: lineups.filter(({ competition: { rarity } }) => rarity && group.includes(rarity)).length,
  })).filter(({ count }) => count > 0);

/** Number of lineups per rarity in a draft. */
export const DraftsRaritiesCount = ({ lineups }: { lineups: readonly LineupBuilderLineupRecord[] }) => {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      {groupLineupsByRarity(lineups).map(({ rarity, count }, index) => (
        <Fragment key={rarity}>
          {index > 0 && <Divider colorRef="onSurfaceVariant" height="60%" style={styles.line} />}
          <DotIndicator colorRef={getRarityColorRef(rarity)} />
          <Label
            size="small"
            colorRef="onSurfaceVariant"
            aria-label={`${count} ${translate(getScarcityNameKey(rarity))}`}
            {...singleLine}
          >
            {count}
          </Label>
        </Fragment>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, height: 20 },
  line: { marginHorizontal: SPACING.xxxs },
});
