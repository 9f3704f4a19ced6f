import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { CardSerial } from '@/features/gallery/transactions/CardSerial';
import { useGetBonus } from '@/hooks/useGetBonus';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { DetailTile } from './DetailTile';

/** Delay before the card opens, which leaves time for the touch feedback. */
const OPEN_DELAY_MS = 500;

interface PlayerCardProps {
  card?: CardRecord;
  player?: PlayerRecord;
}

/** A card that is part of a transaction. */
export const PlayerCard = ({ card, player }: PlayerCardProps) => {
  const translate = useTranslate();
  const getBonus = useGetBonus();
  const push = useNavigationPush();
  const openTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Don't open the card if the sheet is closed before the delay ends.
  useFocusEffect(() => () => clearTimeout(openTimer.current));
  if (!card || !player) return null;
  const { TokenId: cardId, Power: power, Level: level = '', Exp: experience = '' } = card;
  const openCard = () => {
    clearTimeout(openTimer.current);
    openTimer.current = setTimeout(() => push('Card', { cardId }), OPEN_DELAY_MS);
  };
  const stats = [
    ['level', level],
    ['bonus', power ? `${getBonus(String(power))}%` : '---'],
    ['xp', experience],
  ] as const;
  return (
    <DetailTile
      picture={
        <ThemedTouchableOpacity
          role="button"
          aria-label={player.DisplayName}
          backgroundColorRef="transparent"
          onPress={openCard}
        >
          <CardImage uri={card.PictureUrl} width={75} />
        </ThemedTouchableOpacity>
      }
    >
      <View style={styles.line}>
        <Label size="large" style={styles.name} {...singleLineCropped}>
          {player.DisplayName}
        </Label>
        <CardSerial card={card} sport={player.Sport} />
      </View>
      <View style={styles.line}>
        {stats.map(([name, value]) => (
          <View key={name} style={styles.figure}>
            <Body size="small" style={styles.capitals}>
              {translate(`scores.${name}`)}
            </Body>
            <Label size="large" colorRef="onSurfaceVariant">
              {value}
            </Label>
          </View>
        ))}
      </View>
    </DetailTile>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, justifyContent: 'center', width: '100%' },
  name: { flexShrink: 1 },
  figure: { alignItems: 'center', flex: 1, gap: SPACING.xxs },
  capitals: { textTransform: 'uppercase' },
});
