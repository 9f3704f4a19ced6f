import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { Scarcities, UppercaseScarcities } from '@/constants/scarcities';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { TextButton } from '@/kit/buttons/TextButton';
import { RequestResult } from '@/kit/lists/RequestResult';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useCardsOwned } from '@/store/players/playersApi';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { COUNTED_SCARCITIES, countCardsByScarcity } from '@/utils/countCardsByScarcity';

interface CardsOwnedProps {
  playerId: string;
  playerName: string;
  routeId: string;
}

/** How many of a player's cards the user owns, by scarcity. Hidden if they own none. */
export const CardsOwned = ({ playerId, playerName, routeId }: CardsOwnedProps) => {
  const t = useT();
  const push = useNavigationPush();
  const request = useCardsOwned(playerId);
  const { currentData: cards = [], isError } = request;
  if (isError) {
    return (
      <ThemedView style={[styles.card, styles.title]}>
        <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
          {t('playerPage.ownCards')}
        </Label>
        <RequestResult small request={request} />
      </ThemedView>
    );
  }
  if (!cards.length) return null;

  const countsByScarcity = countCardsByScarcity(cards);
  return (
    <ThemedView style={styles.card}>
      <View style={styles.title}>
        <Label size="small" colorRef="onSurfaceVariant" numberOfLines={2} style={styles.text}>
          {`${t('playerPage.cardsOwned', { count: cards.length })} ${playerName}`}
        </Label>
        <View style={styles.button}>
          <TextButton
            primary
            small
            autoWidth
            title={t('playerPage.overviewTab.moreDetails')}
            onPress={() => push('CardsOwnedModal', { routeId })}
          />
        </View>
      </View>
      <View style={styles.supplies}>
        {(Object.keys(COUNTED_SCARCITIES) as (keyof typeof countsByScarcity)[]).map(
          (scarcityKey) =>
            countsByScarcity[scarcityKey] > 0 && (
              <CardsSupply
                key={scarcityKey}
                scarcity={COUNTED_SCARCITIES[scarcityKey]}
                supply={countsByScarcity[scarcityKey]}
              />
            ),
        )}
      </View>
    </ThemedView>
  );
};

interface CardsSupplyProps {
  scarcity: Scarcities | UppercaseScarcities;
  supply: number;
}

/** Number of cards of one scarcity that the user owns. */
const CardsSupply = ({ scarcity, supply }: CardsSupplyProps) => (
  <View style={styles.row}>
    <VexaloCardIcon scarcity={scarcity.toUpperCase()} />
    <Body>{supply}</Body>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m, width: WIDTH_WITH_PADDING },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  text: { flex: 1 },
  button: { marginRight: -SPACING.m }, // aligns the button's text with the card's content
  supplies: { flexDirection: 'row', gap: SPACING.l },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
