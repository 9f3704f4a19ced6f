import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { useDisplayableBonus } from '@/hooks/useDisplayableBonus';
import { useT } from '@/hooks/useT';
import { getPositionNameInFull } from '@/i18n/positionNames';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardRecord, LiteCardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { toFullCardFields } from '@/utils/cards';
import { getSerialNumberText } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';

export interface CardDetailsProps {
  card: CardRecord | LiteCardRecord;
  inSeason: boolean;
  player?: PlayerRecord;
  /** Score multiplier as text, such as "1.05". */
  power: string;
}

/** A card's season type, bonus, position and serial number. */
export const CardDetails = ({ card, inSeason, player, power }: CardDetailsProps) => {
  const t = useT();
  const bonus = useDisplayableBonus(power);
  const cardFields = toFullCardFields(card);
  const { Scarcity, Position } = cardFields;
  const position = getPositionNameInFull(Position || player?.Position, player?.Sport);
  return (
    <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={styles.box}>
      <View style={styles.row}>
        <VexaloCardIcon scarcity={Scarcity} />
        <Label
          size="large"
          colorRef={inSeason ? getScarcityColorRef(Scarcity) : 'onSurfaceVariant'}
          {...singleLine}
          style={styles.left}
        >
          {t(`card.seasonTypeSingular.${inSeason ? 'inSeason' : 'classic'}`)}
        </Label>
        <Label size="large">{bonus}</Label>
      </View>
      <Divider />
      <View style={styles.row}>
        <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.left}>
          {upperFirst(position)}
        </Label>
        <Label colorRef="onSurfaceVariant">{getSerialNumberText(cardFields, player?.Sport || undefined)}</Label>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, height: 80, justifyContent: 'space-between', padding: SPACING.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  left: { flex: 1 },
});
