import { View } from 'react-native';
import { selectCardMoves } from '@/store/cards/selectors';
import { useAppSelector } from '@/store/store';
import { CardMoveLine } from './CardMoveLine';

/** How a card has changed hands. */
export const CardHistory = ({ cardId }: { cardId: string }) => {
  const moves = useAppSelector((state) => selectCardMoves(state, cardId));
  return (
    <View>
      {moves.map((move, index) => (
        <CardMoveLine key={index} fullCardMove={move} isFirst={index === 0} isLast={index === moves.length - 1} />
      ))}
    </View>
  );
};
