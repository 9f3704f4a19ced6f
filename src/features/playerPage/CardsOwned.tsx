import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { Scarcities, UppercaseScarcities } from '@/constants/scarcities';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { TextButton } from '@/kit/buttons/TextButton';
import { Answer } from '@/kit/lists/Answer';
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

/** The manager's own cards of a player, counted; nothing for whoever has none. */
export const CardsOwned = ({ playerId, playerName, routeId }: CardsOwnedProps) => {
  const write = useWrite();
  const push = useNavigationPush();
  const request = useCardsOwned(playerId);
  const { currentData: cards = [], isError } = request;
  if (isError) {
    return (
      <ThemedView style={[styles.card, styles.title]}>
        <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
          {write('playerPage.ownCards')}
        </Label>
        <Answer small to={request} />
      </ThemedView>
    );
  }
  if (!cards.length) return null;

  const counts = countCardsByScarcity(cards);
  return (
    <ThemedView style={styles.card}>
      <View style={styles.title}>
        <Label size="small" colorRef="onSurfaceVariant" numberOfLines={2} style={styles.text}>
          {`${write('playerPage.cardsOwned', { count: cards.length })} ${playerName}`}
        </Label>
        <View style={styles.button}>
          <TextButton
            primary
            small
            autoWidth
            title={write('playerPage.overviewTab.moreDetails')}
            onPress={() => push('CardsOwnedModal', { routeId })}
          />
        </View>
      </View>
      <View style={styles.supplies}>
        {(Object.keys(COUNTED_SCARCITIES) as (keyof typeof counts)[]).map(
          (name) =>
            counts[name] > 0 && <CardsSupply key={name} scarcity={COUNTED_SCARCITIES[name]} supply={counts[name]} />,
        )}
      </View>
    </ThemedView>
  );
};

interface CardsSupplyProps {
  scarcity: Scarcities | UppercaseScarcities;
  supply: number;
}

/** How many cards there are of a scarcity. */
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
  button: { marginRight: -SPACING.m }, // its text ends where the card's content does
  supplies: { flexDirection: 'row', gap: SPACING.l },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
