import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { Image } from '@/platform/image';
import type { CardAndPlayer } from '@/records/gallery';
import { colors } from '@/theme/colors';
import { SPACING } from '@/theme/scales';
import { EthPicture } from './EthPicture';

const MOST = 3;
const [WIDTH, HEIGHT] = [35, 60];

/** What one side gave: its first cards, or money. The last picture says how many more there are, itself among them. */
export const TransactionCardPlayer = ({ cards }: { cards: readonly CardAndPlayer[] }) => {
  if (!cards.length) return <EthPicture width={34} height={59} />;
  return (
    <View style={styles.row}>
      {cards.slice(0, MOST).map(({ card }, index) => (
        <View key={card.TokenId}>
          <Image source={card.PictureUrl} recyclingKey={card.TokenId} contentFit="contain" style={styles.picture} />
          {index === MOST - 1 && cards.length > MOST && (
            <View style={styles.cover}>
              <Label style={styles.more}>{`+${cards.length - MOST + 1}`}</Label>
            </View>
          )}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.s, height: HEIGHT },
  picture: { height: HEIGHT, width: WIDTH },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    justifyContent: 'center',
  },
  more: { color: colors.white },
});
