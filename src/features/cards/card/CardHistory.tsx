import { View } from 'react-native';
import { selectCardMoves } from '@/store/cards/selectors';
import { useAppSelector } from '@/store/store';
import { CardMoveLine } from './CardMoveLine';

/** Lists how each owner acquired the card. */
export const CardHistory = ({ cardId }: { cardId: string }) => {
  const cardMoves = useAppSelector((state) => selectCardMoves(state, cardId));
  return (
    <View>
      {cardMoves.map((move, index) => (
        <CardMoveLine key={index} fullCardMove={move} isFirst={index === 0} isLast={index === cardMoves.length - 1} />
      ))}
    </View>
  );
};
